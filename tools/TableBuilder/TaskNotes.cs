using Game.Core;

namespace TableBuilder;

/// <summary>What the words of a task can refer to: {Goal}, the number to reach, and {Building}, as it is called at that stage.</summary>
public static class TaskNotes
{
    public static void Add(IReadOnlyDictionary<string, List<TableLine>> tables)
    {
        var stages = tables["sbuildbiglv"].ToDictionary(line => (line["BuildingId"], line["Stage"]), line => line["Name"]);
        foreach (var task in tables["stask"])
        {
            var parameters = task["Params"].Split(',');
            task.Cells[TableLine.Note("Goal")] = long.TryParse(parameters[^1], out var goal) ? GameUtils.FormatBigNumber(goal) : parameters[^1];
            task.Cells[TableLine.Note("Building")] = parameters.Length < 2 ? "" : stages.GetValueOrDefault((parameters[0], parameters[1]), "");
        }
    }
}
