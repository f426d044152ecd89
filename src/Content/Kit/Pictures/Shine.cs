using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>Another picture as light, which may be as large as the screen and turn.</summary>
public sealed class Shine(Sprite picture) : Sprite
{
    public override Vector2 Size => picture.Size;
    public override bool IsSoft => true;
    public override void Paint(SKCanvas canvas, SKRect area) => picture.Paint(canvas, area);
}
