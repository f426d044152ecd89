using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>Another picture, rotated counterclockwise.</summary>
public sealed class Tilted(Sprite picture, float degrees) : Sprite
{
    public override Vector2 Size => picture.Size;
    public override float Overhang => picture.Overhang + Size.X * MathF.Sin(MathF.Abs(degrees) * MathF.PI / 180) / 2;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.RotateDegrees(-degrees, area.MidX, area.MidY);
        picture.Paint(canvas, area);
        canvas.Restore();
    }
}
