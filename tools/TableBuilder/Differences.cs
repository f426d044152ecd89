namespace TableBuilder;

/// <summary>Set B is set A with a few other cells. Each line names one: table, key, column, value.</summary>
public static class Differences
{
    public static void Apply(string path, IReadOnlyDictionary<string, List<TableLine>> tables, Faults faults)
    {
        foreach (var difference in TableFile.Read(path, faults))
        {
            var (table, key, column) = (difference["table"], difference["key"], difference["column"]);
            var line = tables.GetValueOrDefault(table)?.Find(line => line[KeyColumn(table)] == key);
            if (line?.Cells.ContainsKey(column) != true) faults.Add(difference, "key", $"{table} has no {column} in a row {key}.");
            else line.Cells[column] = difference["value"];
        }
    }

    static string KeyColumn(string table) => RowColumn.Of(XStaticMgr.Instance.Tables.First(known => known.Name == table).RowType)[0].Name;
}
