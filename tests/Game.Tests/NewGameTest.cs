namespace Game.Tests;

/// <summary>A test of the rules: a new game with the real tables, whose rows and records the test may change.</summary>
public abstract class NewGameTest : SaveTest
{
    protected NewGameTest()
    {
        XStaticMgr.Instance.Init();
        PlayerLogic.CreateNew();
    }

    protected static PlayerProfile Profile => Player.Profile!;
    protected static PlayerFishRecord Fish => Player.Fish!;
    protected static BuildingsRecord Village => Player.BuildingsState!;
    protected static BuildingRecord Pond => Player.GetBuilding(RabbitEventConsts.FishPondId)!;
    protected static BuildingRecord Pool => Player.GetBuilding(RabbitEventConsts.StoragePoolId)!;
    protected static BuildingRecord Team => Player.GetBuilding(RabbitEventConsts.TransportTeamId)!;
    protected static BuildingRecord Market => Player.GetBuilding(RabbitEventConsts.FishMarketId)!;

    protected static int FishPrice { set => FishLogic.CurrentFish!.Price = value; }

    /// <summary>From now on, what a player would have after the end of a frame: the game may be killed in each of them.</summary>
    protected static List<T> EveryStateOf<T>(Func<T> look)
    {
        List<T> states = [];
        XInstance.Get<XInstance>().StartRoutine(Watch());
        return states;

        IEnumerator<Wait?> Watch()
        {
            for (; ; )
            {
                if (look() is var state && !states.Contains(state)) states.Add(state);
                yield return Wait.EndOfFrame;
            }
        }
    }

    /// <summary>Somebody new at work in the next free place, with these attributes and this load.</summary>
    protected static DeployedEmployeeCard Employ(BuildingRecord building, int carried = 0, params (string Name, float Value)[] attributes)
    {
        var person = XStaticMgr.Instance.GetAllCardRows()
            .First(row => row.WorkerType == building.BuildingId && Player.Employees.Values.All(known => known.CardId != row.Id));
        Assert.Equal(0, EmployeeService.CreateNew(person.Id));
        var id = Player.Hiring!.EmployeeIds[^1];
        var slot = building.StaffIds.Count(each => each != "");
        building.StaffSlots = Math.Max(building.StaffSlots, slot + 1);
        Assert.Equal(0, EmployeeService.Assign(id, slot));
        var card = Player.GetDeployedCard(id)!;
        card.Carried = carried;
        foreach (var (name, value) in attributes) card.Attrs[name] = value;
        return card;
    }

    protected static DeployedEmployeeCard Carrier(float saleRate, int carried = 0) => Employ(Team, carried, (XGameConsts.AttrSaleRate, saleRate));
    protected static float MarketRate { set => Market.Attributes[XGameConsts.AttrSaleRate] = value; }
}
