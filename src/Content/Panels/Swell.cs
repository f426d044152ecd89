using SkiaSharp;

namespace Content.Panels;

/// <summary>One row of waves with foam on its crests; it reaches down to the foot of the picture.</summary>
sealed class Swell(Colour colour, float height, float count, float shift) : Sprite
{
    const float Foam = 7;

    public override Vector2 Size => new(Screen.Width, 400);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / Screen.Width);
        canvas.ClipRect(new SKRect(0, 0, Screen.Width, area.Height / area.Width * Screen.Width));
        canvas.FillBelow(Crest, Colour.White.WithAlpha(0.6f));
        canvas.FillBelow(x => Crest(x) + Foam, colour);
        canvas.Restore();
    }

    float Crest(float x) => height * MathF.Abs(MathF.Sin(x * count * MathF.PI + shift));
}
