namespace Content.Kit;

/// <summary>Scales a row down if it is wider than the rectangle of this object.</summary>
public sealed class ShrinkingLine : Layout
{
    /// <summary>The row, a child of this object.</summary>
    public Rect Line { get; set; } = null!;

    /// <summary>Alignment of a row that is narrower. 0: left, 0.5: centred.</summary>
    public float Align { get; set; }

    public override void Apply()
    {
        var scale = MathF.Min(1, Rect.Width / Line.Width);
        Line.Object.LocalScale = new Vector3(scale, scale, 1);
        var freeWidth = Rect.Width - Line.Width * scale;
        Line.Object.LocalPosition = new Vector3(freeWidth * (Align - 0.5f), 0, 0);
    }
}
