namespace TableBuilder.Checks;

/// <summary>Checks that no name contains "," or "|", which separate the items of saved lists.</summary>
public static class NameChecks
{
    static readonly string[] nameColumns = ["Id", "Name", "Label", "Title", "ContactName", "Type", "Pool"];

    public static void Run(DataSet set)
    {
        foreach (var table in set.Tables.Tables)
            foreach (var column in RowColumn.Of(table.RowType))
            {
                if (column.Kind != TypeCode.String || !nameColumns.Contains(column.Name)) continue;
                foreach (var row in table.Rows.Values)
                {
                    var name = (string)column.Get(row);
                    set.Require(!name.Contains(',') && !name.Contains('|'), row, column.Name, "a name must not contain \",\" or \"|\".");
                }
            }
    }
}
