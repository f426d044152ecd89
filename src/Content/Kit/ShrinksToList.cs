namespace Content.Kit;

/// <summary>Raises the lower edge of a box while the list in front of it is short, so that the box does not stand empty.</summary>
public sealed class ShrinksToList : Layout
{
    /// <summary>The lists that the game shows in turn. They end at the same height.</summary>
    public ScrollView[] Lists { get; set; } = [];

    /// <summary>The box always has room for this length of a list.</summary>
    public float MinLength { get; set; }

    /// <summary>Height of the box for a list that fills its window.</summary>
    public float FullHeight { get; set; }

    public override void Apply()
    {
        foreach (var list in Lists)
        {
            if (!list.Object.IsActive) continue;
            var window = list.Rect.Height;
            var unusedHeight = window - Math.Clamp(list.Content.Height, MinLength, window);
            Rect.Height = FullHeight - unusedHeight;
        }
    }
}
