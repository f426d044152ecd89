namespace Game.OldQuarter;

static class StarRows
{
    /// <summary>Shows the first children of the row, each of which is a star, and hides the others.</summary>
    public static void ShowStars(this SceneObject row, int count)
    {
        foreach (var (i, star) in row.Children.Index()) star.SetActive(i < count);
    }
}
