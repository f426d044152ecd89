using System.Numerics;

namespace Engine;

/// <summary>Keeps its rectangle as large as a text needs, with room around it.</summary>
public sealed class FitText : Widget
{
    public Text Text { get; set; } = null!;
    public Vector2 Padding { get; set; }
    public Vector2 MinSize { get; set; }

    /// <summary>Fits now, for those who cannot wait for the end of the frame.</summary>
    public void Fit() => Rect.Size = Vector2.Max(Text.PreferredSize + 2 * Padding, MinSize);
}
