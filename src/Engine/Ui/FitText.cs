using System.Numerics;

namespace Engine;

/// <summary>Keeps its rectangle as large as a text needs, with room around it.</summary>
public sealed class FitText : Layout
{
    Text text = null!;

    /// <summary>It keeps its letter size from now on, since its room grows with it.</summary>
    public Text Text
    {
        get => text;
        set
        {
            text = value;
            text.Shrinks = false;
        }
    }

    /// <summary>Free space at the left and right (x), above and below (y).</summary>
    public Vector2 Padding { get; set; }

    public Vector2 MinSize { get; set; }

    public override void Apply() => Rect.Size = Vector2.Max(Text.PreferredSize + 2 * Padding, MinSize);
}
