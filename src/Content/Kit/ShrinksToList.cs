namespace Content.Kit;

/// <summary>Makes a box only as long as the list in front of it needs, so that a short list does not leave the box half empty.</summary>
public sealed class ShrinksToList : Layout
{
    /// <summary>The lists that the game shows in turn.</summary>
    public ScrollView[] Lists { get; set; } = [];

    /// <summary>Cards that the game opens in front of the lists. The box grows to hold them.</summary>
    public Rect[] Cards { get; set; } = [];

    /// <summary>The box always has room for a list of this length.</summary>
    public float MinLength { get; set; }

    /// <summary>Distance between the end of the list or card and the lower edge of the box.</summary>
    public float Margin { get; set; }

    public override void Apply()
    {
        // the lowest end of all visible lists and cards; y grows upwards, so it is the smallest one
        var upperEdge = Object.LocalPosition.Y;
        var contentEnd = upperEdge;
        foreach (var list in Lists)
        {
            if (!list.Object.IsActive) continue;
            var maxHeight = list.Rect.Height;
            var usedHeight = Math.Clamp(list.Content.Height, MinLength, maxHeight);
            var listEnd = LowerEdge(list.Rect, Object.Parent!) + (maxHeight - usedHeight);
            contentEnd = MathF.Min(contentEnd, listEnd);
        }
        foreach (var card in Cards)
            if (card.Object.IsActive) contentEnd = MathF.Min(contentEnd, LowerEdge(card, Object.Parent!));

        Rect.Height = upperEdge - contentEnd + Margin;
    }

    /// <summary>Returns the y of a widget's lower edge in an ancestor's coordinates. No object between them may be scaled.</summary>
    public static float LowerEdge(Rect widget, SceneObject ancestor)
    {
        var y = widget.Min.Y;
        for (var part = widget.Object; part != ancestor; part = part.Parent!) y += part.LocalPosition.Y;
        return y;
    }
}
