using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>
/// Marks a picture as having no sharp edges, such as rays. If it is very large, it is painted smaller and stretched, which is cheaper.
/// </summary>
public sealed class SoftPicture(Sprite picture) : Sprite
{
    public override Vector2 Size => picture.Size;
    public override bool IsSoft => true;
    public override void Paint(SKCanvas canvas, SKRect area) => picture.Paint(canvas, area);
}
