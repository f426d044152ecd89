namespace Benchmark;

/// <summary>Lets everybody work whom a late village employs, and fills its purse.</summary>
static class Crowd
{
    const int Boats = 24, Carriers = 8, Stage = 3;

    public static void Employ()
    {
        Employ(RabbitEventConsts.FishPondId, Boats);
        Employ(RabbitEventConsts.TransportTeamId, Carriers);
        PlayerDataRegistry.Instance.GetBuilding(RabbitEventConsts.StoragePoolId)!.StateFlag = 0;
        PlayerDataRegistry.Instance.Profile!.Money = 1_000_000;
        PlayerDataRegistry.Instance.Fish!.SeenFishIds.AddRange(XStaticMgr.Instance.All<FishRow>().Select(fish => fish.Id)); // no news in the way
    }

    static void Employ(string buildingId, int count)
    {
        var building = PlayerDataRegistry.Instance.GetBuilding(buildingId)!;
        (building.Level, building.StaffSlots) = (Stage, count);
        var people = XStaticMgr.Instance.GetAllCardRows().Where(row => row.WorkerType == buildingId).ToArray();
        for (var slot = 0; slot < count; slot++)
        {
            EmployeeService.CreateNew(people[slot % people.Length].Id);
            EmployeeService.Assign(PlayerDataRegistry.Instance.Hiring!.EmployeeIds[^1], slot);
        }
    }
}
