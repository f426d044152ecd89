using SkiaSharp;

namespace Content.Panels;

/// <summary>Hills and waves as plain areas.</summary>
static class Silhouettes
{
    const int Step = 6;

    /// <summary>Fills everything below a line, which is given for a share 0..1 of the screen's width.</summary>
    public static void FillBelow(this SKCanvas canvas, Func<float, float> line, Colour colour)
    {
        using var shape = new SKPathBuilder();
        shape.MoveTo(0, Screen.Height);
        for (var x = 0; x <= Screen.Width; x += Step) shape.LineTo(x, line((float)x / Screen.Width));
        shape.LineTo(Screen.Width, Screen.Height);
        using var area = shape.Detach();
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawPath(area, paint);
    }
}
