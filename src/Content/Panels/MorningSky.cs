using SkiaSharp;

namespace Content.Panels;

/// <summary>The sun rises behind green hills, like cut paper.</summary>
sealed class MorningSky : Sprite
{
    const float SunX = 540, SunY = 860;
    const int Rays = 14;

    public override Vector2 Size => Screen.Size;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / Screen.Width, area.Height / Screen.Height);
        using var shade = SKShader.CreateLinearGradient(new(0, 0), new(0, SunY), [(Colour)0x7FD0EC, (Colour)0xFFF1CF], SKShaderTileMode.Clamp);
        using var air = new SKPaint { Shader = shade };
        canvas.DrawPaint(air);
        for (var i = 0; i < Rays; i++) PaintRay(canvas, i * 360f / Rays);
        Disc(canvas, 190, 0xFFE9A8);
        Disc(canvas, 150, 0xFFD35C);
        canvas.FillBelow(x => 905 - 95 * MathF.Abs(MathF.Sin(x * 3.4f + 0.5f)), 0x9AD3B6);
        canvas.FillBelow(x => 960 - 75 * MathF.Abs(MathF.Sin(x * 5.1f + 2.4f)), 0x62B68F);
        canvas.Restore();
    }

    static void PaintRay(SKCanvas canvas, float degrees)
    {
        using var light = new SKPaint { IsAntialias = true, Color = Colour.White.WithAlpha(0.3f) };
        using var shape = new SKPathBuilder();
        shape.MoveTo(0, 0);
        shape.LineTo(-110, -1600);
        shape.LineTo(110, -1600);
        using var ray = shape.Detach();
        canvas.Save();
        canvas.Translate(SunX, SunY);
        canvas.RotateDegrees(degrees);
        canvas.DrawPath(ray, light);
        canvas.Restore();
    }

    static void Disc(SKCanvas canvas, float radius, Colour colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawCircle(SunX, SunY, radius, paint);
    }
}
