namespace Economy.Planning;

/// <summary>What should happen when: the minutes that stand in the tables.</summary>
public sealed class Plan
{
    /// <summary>The last minute that is planned.</summary>
    public const double End = 2000;

    readonly XStaticMgr tables;
    readonly List<double> seas;

    /// <summary>The stages of each building, by its number.</summary>
    public Dictionary<string, List<Stage>> Stages { get; }

    public Plan(XStaticMgr tables, Sheet seaSheet, Sheet stageSheet)
    {
        this.tables = tables;
        seas = [.. seaSheet.Rows.Select(row => row.Minute)];
        Stages = stageSheet.Rows.GroupBy(row => row["BuildingId"]).ToDictionary(rows => rows.Key, rows =>
        {
            var starts = rows.Select(row => row.Minute).Append(End).ToList();
            return rows.Select((_, place) => new Stage(tables, rows.Key, place + 1, starts[place], starts[place + 1])).ToList();
        });
    }

    public Stage StageAt(string building, double minute) => Stages[building].FindLast(stage => stage.Start <= minute) ?? Stages[building][0];
    public double Attribute(string building, string name, double minute) => StageAt(building, minute).Attribute(name, minute);

    public int SeaAt(double minute) => Math.Max(1, seas.Count(opens => opens <= minute));

    /// <summary>The last fish of the newest sea prices everything that is sold.</summary>
    public long FishPrice(int sea) => tables.GetFishRow(int.Parse(tables.GetSeaRow(sea)!.FishIds.Split(',')[^1]))!.Price;
}
