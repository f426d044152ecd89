namespace Game.Tests;

/// <summary>A test with a new game and the real design tables. The test may change both, because the next one loads them again.</summary>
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

    /// <summary>Price of one 斤 of the fish that the boats catch at present, without bonuses.</summary>
    protected static int FishPrice { set => FishLogic.CurrentFish!.Price = value; }

    /// <summary>Percent that the fish market adds to every sale.</summary>
    protected static float MarketRate { set => Market.Attributes[XGameConsts.AttrSaleRate] = value; }

    /// <summary>
    /// Returns a list that collects the state at the end of every later frame, without duplicates. The game may be killed after any frame,
    /// so a player could find each of these states after a restart.
    /// </summary>
    protected static List<T> EveryStateOf<T>(Func<T> readState)
    {
        List<T> states = [];
        XInstance.Get<XInstance>().StartRoutine(Watch());
        return states;

        IEnumerator<Wait?> Watch()
        {
            while (true)
            {
                var state = readState();
                if (!states.Contains(state)) states.Add(state);
                yield return Wait.EndOfFrame;
            }
        }
    }

    /// <summary>Hires an employee for the next free slot of a building, with a load of fish and the given attributes.</summary>
    protected static DeployedEmployeeCard Employ(BuildingRecord building, int carried, params (string Name, float Value)[] attributes)
    {
        // hire the first person who can work in this building and is not employed yet
        var person = XStaticMgr.Instance.GetAllCardRows()
            .First(row => row.WorkerType == building.BuildingId && EmployeeService.FindByCard(row.Id) == null);
        var result = EmployeeService.CreateNew(person.Id);
        Assert.Equal(Done, result);

        // assign them to the building, which gets another slot if all are taken
        var employeeId = Player.Hiring!.EmployeeIds[^1];
        var slot = building.Staff.Count();
        building.StaffSlots = Math.Max(building.StaffSlots, slot + 1);
        result = EmployeeService.Assign(employeeId, slot);
        Assert.Equal(Done, result);

        var card = Player.GetDeployedCard(employeeId)!;
        card.Carried = carried;
        foreach (var (name, value) in attributes) card.Attrs[name] = value;
        return card;
    }

    /// <summary>Hires an employee without a load.</summary>
    protected static DeployedEmployeeCard Employ(BuildingRecord building, params (string Name, float Value)[] attributes) =>
        Employ(building, carried: 0, attributes);

    /// <summary>Hires a carrier.</summary>
    /// <param name="saleRate">percent that this carrier adds to each sale</param>
    protected static DeployedEmployeeCard EmployCarrier(float saleRate, int carried = 0) =>
        Employ(Team, carried, (XGameConsts.AttrSaleRate, saleRate));
}
