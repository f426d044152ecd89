using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>
/// Marks another picture as one without sharp edges, such as rays. A very large one is then painted smaller and stretched, which costs
/// little.
/// </summary>
public sealed class SoftPicture(Sprite picture) : Sprite
{
    public override Vector2 Size => picture.Size;
    public override bool IsSoft => true;
    public override void Paint(SKCanvas canvas, SKRect area) => picture.Paint(canvas, area);
}
