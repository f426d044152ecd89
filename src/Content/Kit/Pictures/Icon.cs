using SkiaSharp;
using Svg.Skia;

namespace Content.Kit.Pictures;

/// <summary>A drawing from content/art/icons, 128 units square.</summary>
public sealed class Icon : Sprite
{
    const float Side = 128;
    static readonly Dictionary<string, Task<SKPicture?>> drawings = [];

    readonly SKPicture picture;

    Icon(SKPicture picture) => this.picture = picture;

    public override Vector2 Size => new(Side);

    /// <summary>
    /// Begins to read all drawings, beside whatever else happens at the start: together they take a second, more than half
    /// of it for the first one.
    /// </summary>
    public static void ReadAll()
    {
        if (drawings.Count > 0) return;
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Resources.Files, "art/icons")))
            drawings[Path.GetFileNameWithoutExtension(file)] = Task.Run(() => new SKSvg().FromSvg(File.ReadAllText(file)));
    }

    /// <summary>None when there is no such drawing, which the log tells.</summary>
    public static Icon? Find(string name) => drawings.GetValueOrDefault(name)?.Result is { } picture ? new Icon(picture) : null;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / Side, area.Height / Side);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }
}
