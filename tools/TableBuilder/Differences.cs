namespace TableBuilder;

/// <summary>
/// Turns data set A into data set B (for players of test group B) by changing single cells. Each line of the file names a cell and its new
/// text: table, key, column, value.
/// </summary>
public static class Differences
{
    public static void Apply(string path, IReadOnlyDictionary<string, List<TableLine>> tables, Faults faults)
    {
        foreach (var difference in TableFile.Read(path, faults))
        {
            var table = difference["table"];
            var key = difference["key"];
            var column = difference["column"];
            var cells = tables.GetValueOrDefault(table)?.Find(line => line[KeyColumn(table)] == key)?.Cells;
            if (cells != null && cells.ContainsKey(column)) cells[column] = difference["value"];
            else faults.Add(difference, "key", $"{table} has no row {key} with a column {column}.");
        }
    }

    static string KeyColumn(string table)
    {
        var rowType = XStaticMgr.Instance.Tables.First(known => known.Name == table).RowType;
        return RowColumn.Of(rowType)[0].Name;
    }
}
