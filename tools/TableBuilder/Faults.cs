namespace TableBuilder;

/// <summary>
/// Collects the errors in the data. They are written like compiler errors, so that the build stops and editors jump to the line.
/// </summary>
public sealed class Faults
{
    readonly SortedSet<string> found = new(StringComparer.Ordinal); // a set, because both data sets may report the same cell

    public IReadOnlyCollection<string> Found => found;

    public void Add(string file, int line, string message) => found.Add($"{file}({line}): error TABLE: {message}");

    public void Add(TableLine line, string column, string message) => Add(line.File, line.Number, $"{column}: {message}");
}
