using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>
/// Another picture without sharp edges, such as rays. It costs little even when it is very large, because it is then painted smaller and
/// stretched.
/// </summary>
public sealed class SoftPicture(Sprite picture) : Sprite
{
    public override Vector2 Size => picture.Size;
    public override bool IsSoft => true;
    public override void Paint(SKCanvas canvas, SKRect area) => picture.Paint(canvas, area);
}
