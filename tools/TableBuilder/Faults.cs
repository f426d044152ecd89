namespace TableBuilder;

/// <summary>What is wrong with the data, each with its place, in the form that build tools and editors understand and jump to.</summary>
public sealed class Faults
{
    readonly SortedSet<string> found = new(StringComparer.Ordinal);

    public IReadOnlyCollection<string> Found => found;

    public void Add(string file, int line, string message) => found.Add($"{file}({line}): error TABLE: {message}");

    public void Add(TableLine line, string column, string message) => Add(line.File, line.Number, $"{column}: {message}");
}
