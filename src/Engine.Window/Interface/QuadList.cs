using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Window.Drawing;

namespace Engine.Window.Interface;

/// <summary>One rectangle with a part of an atlas page, as quad.vert reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct Quad(Vector2 corner, Vector2 right, Vector2 down, Vector4 part, Vector4 tint, in Clip clip)
{
    readonly Vector4 sides = new(right, down.X, down.Y);
    readonly Vector4 place = new(corner, clip.Radius, 0);
    readonly Vector4 part = part, tint = tint;
    readonly Vector4 clip = new(clip.Min, clip.Max.X, clip.Max.Y);
}

/// <summary>All rectangles of a frame, back to front. Neighbours with the same texture are drawn at once.</summary>
sealed class QuadList
{
    readonly ShaderProgram plain = new("quad.vert", "quad.frag"), clipped = new("quad.vert", "quad-clipped.frag");
    readonly Shape square = Shape.Square();
    readonly List<Quad> quads = [];
    readonly List<Batch> batches = [];
    readonly InstanceBuffer<Quad> buffer = new();

    /// <summary>The page of the last rectangle: what fits any page best takes this one.</summary>
    public AtlasPage? LastPage => batches.Count > 0 ? batches[^1].Page : null;

    public void Clear()
    {
        quads.Clear();
        batches.Clear();
    }

    public void Add(AtlasPage page, bool isClipped, in Quad quad)
    {
        if (batches.Count == 0 || batches[^1].Page != page || batches[^1].IsClipped != isClipped)
            batches.Add(new Batch(page, isClipped, quads.Count));
        quads.Add(quad);
    }

    public void Draw(Vector2 pixels)
    {
        if (quads.Count == 0) return;
        buffer.Send(quads);
        Raster.Overlay();
        for (var i = 0; i < batches.Count; i++)
        {
            var (page, isClipped, first) = batches[i];
            var end = i + 1 < batches.Count ? batches[i + 1].First : quads.Count;
            (isClipped ? clipped : plain).Use().Set("pixels", pixels).Set("atlas", 0, page.Texture);
            square.DrawInstances(buffer.Buffer, 5, Marshal.SizeOf<Quad>(), end - first, first);
        }
        Raster.Flat();
    }

    readonly record struct Batch(AtlasPage Page, bool IsClipped, int First);
}
