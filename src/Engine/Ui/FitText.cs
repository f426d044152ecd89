using System.Numerics;

namespace Engine;

/// <summary>Keeps its rectangle as large as a text needs, with room around it.</summary>
public sealed class FitText : Layout
{
    public Text Text { get; set; } = null!;

    /// <summary>Free space at the left and right (x), above and below (y).</summary>
    public Vector2 Padding { get; set; }

    public Vector2 MinSize { get; set; }

    public override void Apply() => Rect.Size = Vector2.Max(Text.PreferredSize + 2 * Padding, MinSize);
}
