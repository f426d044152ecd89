namespace Game.Ui;

/// <summary>
/// The rows of a list that is filled anew all the time: take one after the other, then end the list. Rows are made when they
/// are first needed, and hidden while there is less to show.
/// </summary>
public sealed class RowList<T>(string template, SceneObject parent, Action<T>? onNew = null) where T : Component
{
    readonly List<T> rows = [];
    int shown;

    /// <summary>Also those that are hidden now.</summary>
    public IReadOnlyList<T> All => rows;

    public T Next()
    {
        if (shown == rows.Count) rows.Add(Make());
        var row = rows[shown++];
        row.Object.SetActive(true);
        return row;
    }

    public void End()
    {
        for (var i = shown; i < rows.Count; i++) rows[i].Object.SetActive(false);
        shown = 0;
    }

    T Make()
    {
        var row = GameUtils.Instantiate(template, parent)!.Get<T>()!;
        onNew?.Invoke(row);
        return row;
    }
}
