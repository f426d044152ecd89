namespace Content.Kit;

/// <summary>Scales a row down if it is wider than the rectangle of this object.</summary>
public sealed class ShrinkingLine : Layout
{
    /// <summary>The row, a child of this object.</summary>
    public Rect Line { get; set; } = null!;

    /// <summary>Position of a row that is narrower: 0 at the left edge, 0.5 in the middle.</summary>
    public float Align { get; set; }

    public override void Apply()
    {
        var scale = MathF.Min(1, Rect.Width / Line.Width);
        Line.Object.LocalScale = new Vector3(scale, scale, 1);
        var freeWidth = Rect.Width - Line.Width * scale;
        Line.Object.LocalPosition = new Vector3(freeWidth * (Align - 0.5f), 0, 0);
    }
}
