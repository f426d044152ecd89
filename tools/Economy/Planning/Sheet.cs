using System.Globalization;
using CsvHelper;
using TableBuilder;

namespace Economy.Planning;

/// <summary>A designers' table in which the planner changes numbers. All other cells stay as they are.</summary>
public sealed class Sheet
{
    static readonly CsvReaderOptions readerOptions = new() { Separator = ',' };
    static readonly CsvWriterOptions writerOptions = new() { NewLine = "\n" };

    readonly string path;
    readonly Curve? planMinutes;
    readonly string[] columns;
    readonly List<string[]> lines = [];

    /// <param name="planMinutes">see <see cref="Measured.PlanMinutes"/>; only needed for <see cref="Row.Minute"/></param>
    public Sheet(string path, Curve? planMinutes = null)
    {
        this.path = path;
        this.planMinutes = planMinutes;
        using var reader = CsvReader.FromFile(path, readerOptions);
        columns = [.. reader.Headers];
        while (reader.Read()) lines.Add([.. Enumerable.Range(0, columns.Length).Select(reader.GetString)]);
    }

    /// <summary>All lines except those with default values.</summary>
    public List<Row> Rows => [.. lines.Where(line => line[0] != TableFile.DefaultsMark).Select(line => new Row(this, line))];

    public void Save()
    {
        using var writer = CsvWriter.ToFile(path, writerOptions);
        foreach (var line in lines.Prepend(columns))
        {
            foreach (var cell in line) writer.WriteField(cell);
            writer.EndRecord();
        }
    }

    /// <summary>A line of the table. Changes to its cells are written by <see cref="Save"/>.</summary>
    public readonly struct Row(Sheet sheet, string[] cells)
    {
        public string this[string column]
        {
            get => cells[IndexOf(column)];
            set => cells[IndexOf(column)] = value;
        }

        /// <summary>The minute of the plan at which this row should come into play. The table has the playing time.</summary>
        public double Minute => sheet.planMinutes!.At(Number("(Minute)"));

        public double Number(string column) => double.Parse(this[column], CultureInfo.InvariantCulture);
        public void Set(string column, double value) => this[column] = value.ToString("0.##", CultureInfo.InvariantCulture);

        int IndexOf(string column)
        {
            var index = Array.IndexOf(sheet.columns, column);
            return index >= 0 ? index : throw new KeyNotFoundException($"There is no column {column}.");
        }
    }
}
