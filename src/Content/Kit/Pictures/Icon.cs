using SkiaSharp;
using Svg.Skia;

namespace Content.Kit.Pictures;

/// <summary>A drawing from content/art/icons. Each is a square of 128 units.</summary>
public sealed class Icon : Sprite
{
    const float Side = 128;
    static readonly Dictionary<string, Task<SKPicture?>> drawings = [];

    readonly SKPicture picture;

    Icon(SKPicture picture) => this.picture = picture;

    public override Vector2 Size => new(Side);

    /// <summary>
    /// Starts reading all drawings on background threads while the game starts. This takes about a second, more than half of it for the
    /// first drawing.
    /// </summary>
    public static void ReadAll()
    {
        if (drawings.Count > 0) return;
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Resources.FilesFolder, "art/icons")))
            drawings[Path.GetFileNameWithoutExtension(file)] = Task.Run(() => new SKSvg().FromSvg(File.ReadAllText(file)));
    }

    /// <summary>Returns a drawing by its file name without extension, or null. Waits until the drawing is read.</summary>
    public static Icon? Find(string name)
    {
        var picture = drawings.GetValueOrDefault(name)?.Result;
        return picture == null ? null : new Icon(picture);
    }

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / Side, area.Height / Side);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }
}
