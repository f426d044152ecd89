namespace Content.Kit;

/// <summary>Makes a line of parts smaller when it would be wider than the room it has.</summary>
public sealed class ShrinkingLine : Layout
{
    public Rect Line { get; set; } = null!;

    /// <summary>Where the line stands when there is room left: 0 at the left end, 0.5 in the middle.</summary>
    public float Align { get; set; }

    public override void Apply()
    {
        var scale = MathF.Min(1, Rect.Width / Line.Width);
        Line.Object.LocalScale = new Vector3(scale, scale, 1);
        Line.Object.LocalPosition = new Vector3((Rect.Width - Line.Width * scale) * (Align - 0.5f), 0, 0);
    }
}
