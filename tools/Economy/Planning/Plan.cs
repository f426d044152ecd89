namespace Economy.Planning;

/// <summary>When seas open and when the stages of buildings begin. The designers write these minutes into the tables.</summary>
public sealed class Plan
{
    /// <summary>The last minute of the plan.</summary>
    public const double End = 2000;

    readonly XStaticMgr tables;
    readonly List<double> seaMinutes;

    /// <summary>The stages of each building, by the building's id.</summary>
    public Dictionary<string, List<Stage>> Stages { get; }

    public Plan(XStaticMgr tables, Sheet seaSheet, Sheet stageSheet)
    {
        this.tables = tables;
        seaMinutes = [.. seaSheet.Rows.Select(row => row.Minute)];
        Stages = stageSheet.Rows.GroupBy(row => row["BuildingId"]).ToDictionary(rows => rows.Key, rows => StagesOf(rows.Key, rows));
    }

    /// <summary>Each stage ends when the next one begins.</summary>
    List<Stage> StagesOf(string building, IEnumerable<Sheet.Row> rows)
    {
        var minutes = rows.Select(row => row.Minute).Append(End).ToList();
        var numbers = Enumerable.Range(1, minutes.Count - 1);
        return [.. numbers.Select(number => new Stage(tables, building, number, start: minutes[number - 1], end: minutes[number]))];
    }

    /// <summary>Returns an attribute of a building at this minute, if the player has bought everything as planned.</summary>
    public double Attribute(string building, string name, double minute)
    {
        var stage = Stages[building].FindLast(stage => stage.Start <= minute) ?? Stages[building][0];
        return stage.Attribute(name, minute);
    }

    public int SeaAt(double minute) => Math.Max(1, seaMinutes.Count(opening => opening <= minute));

    /// <summary>Returns the price of all fish while this sea is the newest one. It is the price of the sea's last fish.</summary>
    public long FishPrice(int sea)
    {
        var lastFish = tables.GetSeaRow(sea)!.FishIds.Split(',')[^1];
        return tables.GetFishRow(int.Parse(lastFish))!.Price;
    }
}
