using System.Numerics;
using SkiaSharp;

namespace Engine.Window.Interface;

/// <summary>
/// Adds the quads of one element of the interface to a list. Areas are given in pixels of the element, from its upper left
/// corner. The matrix converts them to the window, where the element may be rotated or scaled.
/// </summary>
readonly struct Stamp(List<Quad> quads, in Matrix3x2 toWindow, Vector4 tint, in Pane pane)
{
    readonly Matrix3x2 toWindow = toWindow;
    readonly Pane pane = pane;

    /// <summary>Adds a whole picture, with its margin.</summary>
    public void AddWhole(Picture picture)
    {
        var all = new SKRect(-picture.Reach, -picture.Reach, picture.Width + picture.Reach, picture.Height + picture.Reach);
        Add(picture, all, all);
    }

    /// <summary>Adds the part of a picture that lies in this area.</summary>
    public void AddPart(Picture picture, SKRect area) => Add(picture, area, area);

    /// <summary>
    /// Adds a picture in nine pieces, so that it fills the area while its corners keep their size. A corner is a third of the
    /// picture wide and high.
    /// </summary>
    public void AddBox(Picture picture, SKRect area)
    {
        var whole = SKRect.Create(picture.Width, picture.Height);
        var cornerSize = new SKPoint(MathF.Round(picture.Width / 3f), MathF.Round(picture.Height / 3f));
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var target = Piece(area, row, column, cornerSize, margin: picture.Reach);
                var source = Piece(whole, row, column, cornerSize, margin: picture.Reach);
                Add(picture, target, source);
            }
        }
    }

    /// <summary>Adds an area in one colour.</summary>
    public void AddPlain(AtlasPage page, SKRect area) => Add(page, area, page.White);

    /// <summary>Adds a texture that does not come from an atlas. Its first row of pixels is the lowest one.</summary>
    public void AddTexture(uint texture, Vector2 size) => Add(texture, SKRect.Create(size.X, size.Y), new Vector4(0, 1, 1, 0));

    /// <summary>Returns one of the nine pieces of a box. The outer ones include the margin.</summary>
    static SKRect Piece(SKRect box, int row, int column, SKPoint cornerSize, float margin)
    {
        var (left, right) = Section(column, box.Left, box.Right, cornerSize.X, margin);
        var (top, bottom) = Section(row, box.Top, box.Bottom, cornerSize.Y, margin);
        return new SKRect(left, top, right, bottom);
    }

    /// <summary>Returns where one of the three pieces in a row or column begins and ends.</summary>
    static (float From, float To) Section(int index, float start, float end, float cornerSize, float margin) => index switch
    {
        0 => (start - margin, start + cornerSize),
        1 => (start + cornerSize, end - cornerSize),
        _ => (end - cornerSize, end + margin),
    };

    /// <summary>Fills an area with a part of a picture.</summary>
    /// <param name="source">the part of the picture that is shown, in its pixels</param>
    void Add(Picture picture, SKRect area, SKRect source)
    {
        source.Offset(picture.Spot.X + picture.Margin, picture.Spot.Y + picture.Margin);
        Add(picture.Spot.Page, area, source);
    }

    void Add(AtlasPage page, SKRect area, SKRect source) =>
        Add(page.Texture, area, new Vector4(source.Left, source.Top, source.Right, source.Bottom) / page.Size);

    /// <summary>Fills an area with a part of a texture, clipped to the pane in the cheapest way.</summary>
    /// <param name="part">the part of the texture that is shown: left, top, right and bottom, from 0 to 1</param>
    void Add(uint texture, SKRect area, Vector4 part)
    {
        if (area.Width <= 0 || area.Height <= 0) return;
        var corner = Vector2.Transform(new Vector2(area.Left, area.Top), toWindow);
        var right = new Vector2(toWindow.M11, toWindow.M12) * area.Width;
        var down = new Vector2(toWindow.M21, toWindow.M22) * area.Height;
        var quad = new Quad(texture, corner, right, down, part, tint);
        var bounds = quad.Bounds;
        if (pane.Misses(bounds.Min, bounds.Max)) return;
        if (pane.Covers(bounds.Min, bounds.Max))
        {
            quads.Add(quad);
            return;
        }
        var isAxisAligned = right.Y == 0 && down.X == 0 && right.X > 0 && down.Y > 0;
        if (isAxisAligned) AddCut(texture, bounds.Min, bounds.Max, part);
        else quads.Add(new Quad(texture, corner, right, down, part, tint, clippedTo: pane));
    }

    /// <summary>
    /// Adds only the part of an axis-aligned quad that lies in the pane. This costs less than clipping it pixel by pixel in the
    /// shader, which only round corners need.
    /// </summary>
    void AddCut(uint texture, Vector2 min, Vector2 max, Vector4 part)
    {
        var cutMin = Vector2.Max(min, pane.Min);
        var cutMax = Vector2.Min(max, pane.Max);
        var right = new Vector2(cutMax.X - cutMin.X, 0);
        var down = new Vector2(0, cutMax.Y - cutMin.Y);

        // the texture is cut in the same proportion
        var partStart = new Vector2(part.X, part.Y);
        var partSize = new Vector2(part.Z - part.X, part.W - part.Y);
        var cutStart = partStart + partSize * ((cutMin - min) / (max - min));
        var cutEnd = partStart + partSize * ((cutMax - min) / (max - min));
        var cutPart = new Vector4(cutStart, cutEnd.X, cutEnd.Y);

        quads.Add(pane.Covers(cutMin, cutMax)
            ? new Quad(texture, cutMin, right, down, cutPart, tint)
            : new Quad(texture, cutMin, right, down, cutPart, tint, clippedTo: pane));
    }
}
