using SkiaSharp;
using Svg.Skia;

namespace Content.Kit.Pictures;

/// <summary>A drawing from content/art/icons, 128 units square.</summary>
public sealed class Icon(string name) : Sprite
{
    public const float Side = 128;

    readonly SKPicture picture = Read(name);

    public override Vector2 Size => new(Side);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / Side, area.Height / Side);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }

    static SKPicture Read(string name)
    {
        var file = Resources.Load<RawFile>($"art/icons/{name}") ?? throw new FileNotFoundException($"There is no icon {name}.svg.");
        return new SKSvg().FromSvg(file.Text) ?? throw new InvalidDataException($"The icon {name}.svg cannot be read.");
    }
}
