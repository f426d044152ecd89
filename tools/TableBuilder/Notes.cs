namespace TableBuilder;

/// <summary>
/// Adds notes to some tables: extra cells that texts in the same line can refer to as {Building} and {Goal}. Also creates the table of the
/// player's levels from the goals in the other tables.
/// </summary>
public static class Notes
{
    const string Building = "(Building)", Goal = "(Goal)";

    /// <summary>
    /// Tables with goals for the player, and the column with the catch that a goal needs. If two goals need the same catch, the one from
    /// the earlier table is used.
    /// </summary>
    static readonly (string Table, string CatchColumn)[] goalSources =
    [
        ("ssea", "UnlockExp"), ("sbuildlv", "RequiredExp"), ("ssuperbig", "UnlockExp"),
        ("schoukeng", "UnlockExp"), ("sbuild", "UnlockExp"), ("sbulao", "UnlockExp"),
    ];

    /// <summary>
    /// Adds the notes. Building: the name that the building has at the stage in question. Goal, only for tasks: the number to reach.
    /// </summary>
    public static void Add(IReadOnlyDictionary<string, List<TableLine>> tables)
    {
        var stageNames = new Dictionary<(string BuildingId, string Stage), string>();
        foreach (var stage in tables["sbuildbiglv"])
            stageNames[(stage["BuildingId"], stage["Stage"])] = stage["Name"]; // DataSet reports a stage that is listed twice
        foreach (var level in tables["sbuildlv"])
            level.Cells[Building] = stageNames.GetValueOrDefault((level["BuildingId"], level["Stage"]), "");
        foreach (var task in tables["stask"])
        {
            var parameters = task["Params"].Split(','); // such as 10001,2,5: building, stage and the level to reach
            task.Cells[Goal] = long.TryParse(parameters[^1], out var goal) ? GameUtils.FormatBigNumber(goal) : parameters[^1];
            task.Cells[Building] = parameters.Length < 2 ? "" : stageNames.GetValueOrDefault((parameters[0], parameters[1]), "");
        }
    }

    /// <summary>Returns the table of the player's levels: one level per goal, sorted by the catch that the goals need.</summary>
    public static List<TableLine> PlayerLevels(IReadOnlyDictionary<string, List<TableLine>> tables)
    {
        var goalsByCatch = new SortedDictionary<long, TableLine>();
        foreach (var (table, catchColumn) in goalSources)
            foreach (var line in tables[table])
            {
                var isGoal = line.Cells.GetValueOrDefault(Goal, "") != "";
                if (isGoal && long.TryParse(line[catchColumn], out var neededCatch) && neededCatch > 0)
                    goalsByCatch.TryAdd(neededCatch, line);
            }
        return [.. goalsByCatch.Select((goal, index) => CreateLevel(index + 1, goal.Key, goal.Value))];

        static TableLine CreateLevel(int level, long exp, TableLine goal) => goal with
        {
            Cells = new()
            {
                ["Level"] = $"{level}",
                ["Exp"] = $"{exp}",
                ["Text"] = $"累计捕捞{exp}斤&{goal[Goal]}",
            },
        };
    }
}
