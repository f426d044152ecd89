namespace TableBuilder.Checks;

/// <summary>Saved lists separate their items with "," and "|": no name may hold one.</summary>
public static class NameChecks
{
    static readonly string[] nameColumns = ["Id", "Name", "Label", "Title", "ContactName", "Type", "Pool"];

    public static void Run(DataSet set)
    {
        foreach (var table in set.Tables.Tables)
            foreach (var column in RowColumn.Of(table.RowType).Where(column => nameColumns.Contains(column.Name) && column.Kind == TypeCode.String))
                foreach (var row in table.Rows.Values)
                    set.Require($"{column.Get(row)}".AsSpan().IndexOfAny(',', '|') < 0, row, column.Name, "a name cannot hold \",\" or \"|\".");
    }
}
