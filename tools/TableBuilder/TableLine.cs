using System.Text.RegularExpressions;

namespace TableBuilder;

/// <summary>One line of a designers' table: its cells by column name.</summary>
public sealed partial record TableLine(string File, int Number, Dictionary<string, string> Cells)
{
    /// <summary>Returns the name of a note column. A note is not part of the game's table, but texts can refer to it.</summary>
    public static string Note(string name) => $"({name})";
    public static bool IsNote(string column) => column.StartsWith('(');

    /// <summary>
    /// Returns the text of a cell, or "" if there is no such column. A reference in it, such as "{Name}", is replaced by the text of the
    /// column "Name" or, if there is none, of the note "(Name)".
    /// </summary>
    public string this[string column] => Reference().Replace(Cells.GetValueOrDefault(column, ""), found =>
    {
        var name = found.Groups[1].Value;
        return Cells.GetValueOrDefault(name) ?? Cells.GetValueOrDefault(Note(name)) ?? found.Value;
    });

    [GeneratedRegex(@"\{([^{}]+)\}")]
    private static partial Regex Reference();
}
