using CsvHelper;

namespace TableBuilder;

/// <summary>
/// A table as designers write it: a comma-separated file with a header of column names. A line that begins with "*"
/// says what stands in the empty cells of the others.
/// </summary>
public static class TableFile
{
    public const string DefaultsMark = "*";

    static readonly CsvReaderOptions format = new() { Separator = ',', TrackLineNumbers = true };

    public static List<TableLine> Read(string path)
    {
        using var reader = CsvReader.FromFile(path, format);
        var defaults = new Dictionary<string, string>();
        var lines = new List<TableLine>();
        while (reader.Read())
        {
            var cells = reader.Headers.Select((column, i) => (column, i)).ToDictionary(cell => cell.column, cell => reader.GetString(cell.i));
            if (reader.GetString(0) == DefaultsMark)
            {
                defaults = cells;
                defaults.Remove(reader.Headers[0]);
                continue;
            }
            foreach (var (column, value) in defaults)
                if (cells[column] == "") cells[column] = value;
            lines.Add(new TableLine(path, (int)reader.LineNumber, cells));
        }
        return lines;
    }
}
