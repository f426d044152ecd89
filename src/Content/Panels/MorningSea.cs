using SkiaSharp;

namespace Content.Panels;

/// <summary>Sky, sun, hills and sea, painted like cut paper.</summary>
sealed class MorningSea : Sprite
{
    public override Vector2 Size => new(Screen.Width, Screen.Height);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / Screen.Width, area.Height / Screen.Height);
        PaintSky(canvas);
        PaintHills(canvas);
        PaintSea(canvas);
        canvas.Restore();
    }

    static void PaintSky(SKCanvas canvas)
    {
        Area(canvas, 0, 1000, 0x8FD8EE, 0xFFF1CF);
        using var rays = new SKPaint { IsAntialias = true, Color = ((Colour)0xFFFFFF).WithAlpha(0.28f) };
        const int count = 14;
        for (var i = 0; i < count; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 360f / count, 540, 860);
            using var ray = new SKPathBuilder();
            ray.MoveTo(540, 860);
            ray.LineTo(440, -700);
            ray.LineTo(640, -700);
            using var path = ray.Detach();
            canvas.DrawPath(path, rays);
            canvas.Restore();
        }
        Disc(canvas, 540, 860, 190, 0xFFE9A8);
        Disc(canvas, 540, 860, 150, 0xFFD35C);
    }

    static void PaintHills(SKCanvas canvas)
    {
        Hills(canvas, 900, 90, 1.1f, 0.4f, 0x8CCBB4);
        Hills(canvas, 950, 60, 1.7f, 2.2f, 0x5FB08F);
    }

    static void PaintSea(SKCanvas canvas)
    {
        Colour[] bands = [0x7FE0DC, 0x4CCBD6, 0x2BB0CC, 0x1E97BE, 0x167EAA, 0x116893];
        for (var i = 0; i < bands.Length; i++) Waves(canvas, 1000 + i * (70 + 22 * i), 14 + 4 * i, 6 - 0.6f * i, i * 1.9f, bands[i]);
    }

    /// <summary>Fills everything below a line of hills.</summary>
    static void Hills(SKCanvas canvas, float top, float height, float count, float shift, Colour colour) =>
        Below(canvas, x => top - height * MathF.Abs(MathF.Sin(x * count * MathF.PI + shift)), colour);

    /// <summary>Fills everything below a row of waves, with foam on their crests.</summary>
    static void Waves(SKCanvas canvas, float top, float height, float count, float shift, Colour colour)
    {
        float Crest(float x) => top + height * MathF.Abs(MathF.Sin(x * count * MathF.PI + shift));
        Below(canvas, x => Crest(x) - 7, Colour.White.WithAlpha(0.55f));
        Below(canvas, Crest, colour);
    }

    static void Below(SKCanvas canvas, Func<float, float> line, Colour colour)
    {
        using var shape = new SKPathBuilder();
        shape.MoveTo(0, Screen.Height);
        for (var x = 0; x <= Screen.Width; x += 6) shape.LineTo(x, line((float)x / Screen.Width));
        shape.LineTo(Screen.Width, Screen.Height);
        using var path = shape.Detach();
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawPath(path, paint);
    }

    static void Area(SKCanvas canvas, float top, float bottom, Colour upper, Colour lower)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), [upper, lower], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(0, top, Screen.Width, bottom - top, paint);
    }

    static void Disc(SKCanvas canvas, float x, float y, float radius, Colour colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawCircle(x, y, radius, paint);
    }
}
