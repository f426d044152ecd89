using System.Globalization;
using CsvHelper;
using TableBuilder;

namespace Economy.Planning;

/// <summary>A table file in which the planner changes numbers. Everything else stays as the designers left it.</summary>
public sealed class Sheet
{
    static readonly CsvReaderOptions reading = new() { Separator = ',' };
    static readonly CsvWriterOptions writing = new() { NewLine = "\n" };

    readonly string path;
    readonly string[] columns;
    readonly List<string[]> lines = [];

    public Sheet(string path)
    {
        this.path = path;
        using var reader = CsvReader.FromFile(path, reading);
        columns = [.. reader.Headers];
        while (reader.Read()) lines.Add([.. Enumerable.Range(0, columns.Length).Select(reader.GetString)]);
    }

    public List<Row> Rows => [.. lines.Where(line => line[0] != TableFile.DefaultsMark).Select(line => new Row(columns, line))];

    public void Save()
    {
        using var writer = CsvWriter.ToFile(path, writing);
        foreach (var line in lines.Prepend(columns))
        {
            foreach (var cell in line) writer.WriteField(cell);
            writer.EndRecord();
        }
    }

    public readonly struct Row(string[] columns, string[] cells)
    {
        public string this[string column]
        {
            get => cells[Place(column)];
            set => cells[Place(column)] = value;
        }

        /// <summary>The minute of a running village in which this row should come.</summary>
        public double Minute => Number("(Minute)");

        public double Number(string column) => double.Parse(this[column], CultureInfo.InvariantCulture);
        public void Set(string column, double value) => this[column] = value.ToString("0.##", CultureInfo.InvariantCulture);

        int Place(string column) => Array.IndexOf(columns, column) is >= 0 and var place ? place : throw new KeyNotFoundException($"There is no column {column}.");
    }
}
