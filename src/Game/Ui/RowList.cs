namespace Game.Ui;

/// <summary>
/// The rows of a list whose content changes constantly. To update it, call <see cref="Next"/> for each row to show, then <see cref="End"/>.
/// Rows are created when first needed, hidden when there is less to show, and reused.
/// </summary>
/// <param name="template">path of the template of a row</param>
/// <param name="onNew">sets up a new row</param>
public sealed class RowList<T>(string template, SceneObject parent, Action<T>? onNew = null) where T : Component
{
    readonly List<T> rows = [];
    int usedCount;

    /// <summary>All rows created so far, including hidden ones.</summary>
    public IReadOnlyList<T> All => rows;

    public T Next()
    {
        if (usedCount == rows.Count) rows.Add(Create());
        var row = rows[usedCount];
        usedCount++;
        row.Object.SetActive(true);
        return row;
    }

    public void End()
    {
        for (var i = usedCount; i < rows.Count; i++) rows[i].Object.SetActive(false);
        usedCount = 0;
    }

    T Create()
    {
        var row = GameUtils.Instantiate(template, parent)!.Get<T>()!;
        onNew?.Invoke(row);
        return row;
    }
}
