namespace Game.Save.Records;

/// <summary>One building of the village.</summary>
public sealed class BuildingRecord
{
    public string BuildingId = "";
    public int Level = 1; // the stage
    public int SubLevel = 1; // the level within the stage
    public List<string> StaffIds = []; // who works in each slot, "" = nobody
    public int StateFlag; // 1 = still locked
    public Dictionary<string, float> BaseAttributes = []; // of the stage and level
    public Dictionary<string, float> Attributes = []; // with the bonus of the stage's technologies
    public int StaffSlots;

    public void Init(string buildingId)
    {
        BuildingId = buildingId;
        PlayerDataRegistry.Instance.AddBuilding(this);
    }

    public static BuildingRecord? Read(string buildingId)
    {
        if (SavedFields.Read(Key(buildingId)) is not { } saved) return null;
        var record = new BuildingRecord
        {
            BuildingId = buildingId,
            Level = saved.Int(),
            SubLevel = saved.Int(),
            StaffIds = saved.List<string>(),
            StateFlag = saved.Int(),
            BaseAttributes = saved.Dictionary<string, float>(),
            Attributes = saved.Dictionary<string, float>(),
            StaffSlots = saved.Int(),
        };
        PlayerDataRegistry.Instance.AddBuilding(record);
        return record;
    }

    public void Save() => SavedFields.Write(Key(BuildingId),
        Level, SubLevel, StaffIds, StateFlag, BaseAttributes, Attributes, StaffSlots);

    /// <summary>
    /// Attributes and slots follow the design tables and the technologies bought for the present stage. They stay as they are
    /// when the tables know no such building or level.
    /// </summary>
    public void Recalculate()
    {
        var tables = XStaticMgr.Instance;
        if (tables.GetBuildingRow(BuildingId) is not { } names) return;
        if (tables.GetBuildingLevelRow(BuildingId, Level, SubLevel) is not { } values) return;

        BaseAttributes = [];
        foreach (var (name, value) in new[] { (names.AttrName1, values.AttrValue1), (names.AttrName2, values.AttrValue2), (names.AttrName3, values.AttrValue3) })
            if (name != "") BaseAttributes[name] = value;

        Attributes = new(BaseAttributes);
        foreach (var tech in tables.GetBuildingStageTechIds(BuildingId, Level))
            if (PlayerDataRegistry.Instance.GetTechRecord(BuildingId, Level, tech) is { } record)
                Attributes[tech] = GetAttribute(tech) + record.Value;

        StaffSlots = BuildingId switch
        {
            RabbitEventConsts.FishPondId => (int)GetAttribute(XGameConsts.AttrPondStaff),
            RabbitEventConsts.TransportTeamId => (int)GetAttribute(XGameConsts.AttrTransportStaff),
            _ => 0,
        };
    }

    public float GetAttribute(string name) => Attributes.GetValueOrDefault(name);

    /// <summary>Everybody who works here.</summary>
    public IEnumerable<string> Staff => StaffIds.Where(id => id != "");

    /// <summary>Who has the place; "" when it is free.</summary>
    public string StaffAt(int slot) => StaffIds.ElementAtOrDefault(slot) ?? "";

    static string Key(string buildingId) => XGameConsts.KeyBuildPrefix + buildingId;
}
