using SkiaSharp;
using Svg.Skia;

namespace Content.Kit.Pictures;

/// <summary>A drawing from content/art/icons, 128 units square.</summary>
public sealed class Icon : Sprite
{
    const float Side = 128;

    readonly SKPicture picture;

    Icon(SKPicture picture) => this.picture = picture;

    public override Vector2 Size => new(Side);

    /// <summary>None when there is no such drawing, which the log tells.</summary>
    public static Icon? Read(string name) =>
        Resources.Load<RawFile>($"art/icons/{name}") is { } file && new SKSvg().FromSvg(file.Text) is { } picture ? new Icon(picture) : null;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / Side, area.Height / Side);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }
}
