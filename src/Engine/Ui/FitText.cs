using System.Numerics;

namespace Engine;

/// <summary>Sizes its rectangle to fit a text and the <see cref="Padding"/> around it.</summary>
public sealed class FitText : Layout
{
    Text text = null!;

    /// <summary>The text to fit. Its <see cref="Engine.Text.Shrinks"/> is turned off, because the rectangle grows instead.</summary>
    public Text Text
    {
        get => text;
        set
        {
            text = value;
            text.Shrinks = false;
        }
    }

    /// <summary>Free space on the left and right (x), and above and below (y).</summary>
    public Vector2 Padding { get; set; }

    public Vector2 MinSize { get; set; }

    public override void Apply() => Rect.Size = Vector2.Max(Text.PreferredSize + 2 * Padding, MinSize);
}
