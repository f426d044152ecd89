using System.Numerics;
using SkiaSharp;

namespace Engine.Window.Interface;

/// <summary>
/// Puts pictures where one element of the interface lies. Areas are given in pixels of the element, from its upper left
/// corner downwards; the matrix takes them to the window.
/// </summary>
readonly struct Stamp(List<Quad> quads, in Matrix3x2 toWindow, Vector4 tint, in Pane pane)
{
    readonly Matrix3x2 toWindow = toWindow;
    readonly Pane pane = pane;

    /// <summary>A picture with all that lies around it.</summary>
    public void Whole(Picture picture)
    {
        var all = new SKRect(-picture.Reach, -picture.Reach, picture.Width + picture.Reach, picture.Height + picture.Reach);
        Add(picture, all, all);
    }

    /// <summary>What a picture shows in this area.</summary>
    public void Part(Picture picture, SKRect area) => Add(picture, area, area);

    /// <summary>A box whose corners, a third of its picture each, stay as they are.</summary>
    public void Box(Picture picture, SKRect area)
    {
        var corner = new SKPoint(MathF.Round(picture.Width / 3f), MathF.Round(picture.Height / 3f));
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                var (left, right) = Stretch(column, area.Left, area.Right, corner.X, picture.Reach);
                var (top, bottom) = Stretch(row, area.Top, area.Bottom, corner.Y, picture.Reach);
                var (sourceLeft, sourceRight) = Stretch(column, 0, picture.Width, corner.X, picture.Reach);
                var (sourceTop, sourceBottom) = Stretch(row, 0, picture.Height, corner.Y, picture.Reach);
                Add(picture, new SKRect(left, top, right, bottom), new SKRect(sourceLeft, sourceTop, sourceRight, sourceBottom));
            }
    }

    /// <summary>An area in one colour.</summary>
    public void Plain(AtlasPage page, SKRect area) => Add(page, area, page.White);

    /// <summary>A texture of its own, whose first row is the lowest one.</summary>
    public void Living(uint texture, Vector2 size) => Add(texture, SKRect.Create(size.X, size.Y), new Vector4(0, 1, 1, 0));

    static (float From, float To) Stretch(int piece, float start, float end, float corner, float reach) => piece switch
    {
        0 => (start - reach, start + corner),
        1 => (start + corner, end - corner),
        _ => (end - corner, end + reach),
    };

    void Add(Picture picture, SKRect area, SKRect source)
    {
        source.Offset(picture.Spot.X + picture.Margin, picture.Spot.Y + picture.Margin);
        Add(picture.Spot.Page, area, source);
    }

    void Add(AtlasPage page, SKRect area, SKRect source) =>
        Add(page.Texture, area, new Vector4(source.Left, source.Top, source.Right, source.Bottom) / page.Size);

    void Add(uint texture, SKRect area, Vector4 part)
    {
        if (area.Width <= 0 || area.Height <= 0) return;
        var corner = Vector2.Transform(new Vector2(area.Left, area.Top), toWindow);
        var right = new Vector2(toWindow.M11, toWindow.M12) * area.Width;
        var down = new Vector2(toWindow.M21, toWindow.M22) * area.Height;
        var whole = new Quad(texture, corner, right, down, part, tint);
        var (min, max) = (whole.Bounds.Min, whole.Bounds.Max);
        if (pane.Misses(min, max)) return;
        if (pane.Covers(min, max)) quads.Add(whole);
        else if (right.Y == 0 && down.X == 0 && right.X > 0 && down.Y > 0) AddCut(texture, min, max, part);
        else quads.Add(new Quad(texture, corner, right, down, part, tint, pane));
    }

    /// <summary>What stands upright is cut to size here, which costs less than asking each pixel.</summary>
    void AddCut(uint texture, Vector2 min, Vector2 max, Vector4 part)
    {
        var (cutMin, cutMax) = (Vector2.Max(min, pane.Min), Vector2.Min(max, pane.Max));
        var (from, to) = ((cutMin - min) / (max - min), (cutMax - min) / (max - min));
        var (start, size) = (new Vector2(part.X, part.Y), new Vector2(part.Z - part.X, part.W - part.Y));
        var cut = new Vector4(start + size * from, start.X + size.X * to.X, start.Y + size.Y * to.Y);
        var (right, down) = (new Vector2(cutMax.X - cutMin.X, 0), new Vector2(0, cutMax.Y - cutMin.Y));
        quads.Add(pane.Covers(cutMin, cutMax)
            ? new Quad(texture, cutMin, right, down, cut, tint)
            : new Quad(texture, cutMin, right, down, cut, tint, pane));
    }
}
