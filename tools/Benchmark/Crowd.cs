namespace Benchmark;

/// <summary>Gives a new village plenty of money, and as many employees as late in the game.</summary>
static class Crowd
{
    const int Boats = 24, Carriers = 8, BuildingStage = 3;

    static PlayerDataRegistry Player => PlayerDataRegistry.Instance;
    static XStaticMgr Tables => XStaticMgr.Instance;

    public static void Employ()
    {
        Employ(RabbitEventConsts.FishPondId, Boats);
        Employ(RabbitEventConsts.TransportTeamId, Carriers);
        Player.GetBuilding(RabbitEventConsts.StoragePoolId)!.StateFlag = 0; // open
        Player.Profile!.Money = 1_000_000;
        Player.Fish!.SeenFishIds.AddRange(Tables.All<FishRow>().Select(fish => fish.Id)); // otherwise a panel would present each new fish
    }

    static void Employ(string buildingId, int count)
    {
        var building = Player.GetBuilding(buildingId)!;
        building.Level = BuildingStage;
        building.StaffSlots = count;
        var people = Tables.GetAllCardRows().Where(row => row.WorkerType == buildingId).ToArray();
        for (var slot = 0; slot < count; slot++)
        {
            EmployeeService.CreateNew(people[slot % people.Length].Id);
            EmployeeService.Assign(Player.Hiring!.EmployeeIds[^1], slot);
        }
    }
}
