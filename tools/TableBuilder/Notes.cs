namespace TableBuilder;

/// <summary>What the words of a line can refer to besides its own cells.</summary>
public static class Notes
{
    const string Building = "(Building)", Goal = "(Goal)";

    /// <summary>Where the player's goals come from. Of two at the same catch the one from further up is shown.</summary>
    static readonly (string Table, string Threshold)[] goalSources =
    [
        ("ssea", "UnlockExp"), ("sbuildlv", "RequiredExp"), ("ssuperbig", "UnlockExp"), ("schoukeng", "UnlockExp"), ("sbuild", "UnlockExp"), ("sbulao", "UnlockExp"),
    ];

    /// <summary>{Building}, as it is called at that stage, and for tasks {Goal}, the number to reach.</summary>
    public static void Add(IReadOnlyDictionary<string, List<TableLine>> tables)
    {
        var stages = tables["sbuildbiglv"].ToDictionary(line => (line["BuildingId"], line["Stage"]), line => line["Name"]);
        foreach (var level in tables["sbuildlv"]) level.Cells[Building] = stages.GetValueOrDefault((level["BuildingId"], level["Stage"]), "");
        foreach (var task in tables["stask"])
        {
            var parameters = task["Params"].Split(',');
            task.Cells[Goal] = long.TryParse(parameters[^1], out var goal) ? GameUtils.FormatBigNumber(goal) : parameters[^1];
            task.Cells[Building] = parameters.Length < 2 ? "" : stages.GetValueOrDefault((parameters[0], parameters[1]), "");
        }
    }

    /// <summary>The player's levels: every line with a goal becomes one, so that there is always a next thing to look forward to.</summary>
    public static List<TableLine> PlayerLevels(IReadOnlyDictionary<string, List<TableLine>> tables) =>
    [
        .. goalSources.SelectMany(source => tables[source.Table].Select(line => (Line: line, Exp: long.TryParse(line[source.Threshold], out var exp) ? exp : 0)))
            .Where(goal => goal.Exp > 0 && goal.Line.Cells.GetValueOrDefault(Goal, "") != "")
            .GroupBy(goal => goal.Exp).OrderBy(goals => goals.Key)
            .Select((goals, place) => (goals.First().Line with
            {
                Cells = new() { ["Level"] = $"{place + 1}", ["Exp"] = $"{goals.Key}", ["Text"] = $"累计捕捞{goals.Key}斤&{goals.First().Line[Goal]}" },
            })),
    ];
}
