using System.Text.RegularExpressions;

namespace TableBuilder;

/// <summary>One line of a table file: its cells by column name.</summary>
public sealed partial record TableLine(string File, int Number, Dictionary<string, string> Cells)
{
    /// <summary>Columns in brackets are not part of the table: they are notes for people and for references.</summary>
    public static string Note(string name) => $"({name})";
    public static bool IsNote(string column) => column.StartsWith('(');

    /// <summary>"{Name}" in a cell stands for what that column or note says, so that nothing has to be written twice.</summary>
    public string this[string column] => Reference().Replace(Cells.GetValueOrDefault(column, ""), found =>
    {
        var name = found.Groups[1].Value;
        return Cells.GetValueOrDefault(name) ?? Cells.GetValueOrDefault(Note(name)) ?? found.Value;
    });

    [GeneratedRegex(@"\{([^{}]+)\}")]
    private static partial Regex Reference();
}
