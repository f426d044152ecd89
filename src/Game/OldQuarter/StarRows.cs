namespace Game.OldQuarter;

static class StarRows
{
    /// <summary>Each child of the row is a star.</summary>
    public static void ShowStars(this SceneObject row, int count)
    {
        foreach (var (i, star) in row.Children.Index()) star.SetActive(i < count);
    }
}
