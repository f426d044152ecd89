using System.Numerics;

namespace Engine.Window.Drawing;

/// <summary>Paints what waters mirror. What stands is painted once; what moves, in every frame.</summary>
sealed class MirrorPainter(LiveScenery scenery, MovingPainter moving)
{
    readonly Dictionary<Water, Mirror> mirrors = [];

    /// <summary>For all waters that the camera sees.</summary>
    public void Prepare(Camera camera, in View view)
    {
        foreach (var (water, mirror) in mirrors)
            if (!water.IsAlive())
            {
                mirrors.Remove(water);
                mirror.Dispose();
            }
        foreach (var water in Water.All)
            if (water.Object.Get<ToolForWater>() is { } tool && view.Sees(water.Ball)) Paint(water, tool, camera, view);
    }

    /// <summary>What a water mirrors, by things that stand and things that move; none for most waters.</summary>
    public (uint Standing, uint Moving)? In(Water water) => mirrors.TryGetValue(water, out var mirror) ? (mirror.Standing.Colour, mirror.Moving.Colour) : null;

    void Paint(Water water, ToolForWater tool, Camera camera, in View view)
    {
        if (!mirrors.TryGetValue(water, out var mirror)) mirrors[water] = mirror = new Mirror((int)tool.MirrorTextureSize);
        var mirrored = Mirrored(view, tool.Plane);
        Raster.IsMirrored = true;
        try
        {
            if (mirror.Shown != mirrored.Matrix)
            {
                mirror.Shown = mirrored.Matrix;
                scenery.Prepare(camera);
                mirror.Standing.Begin(default);
                scenery.Draw(mirrored);
            }
            mirror.Moving.Begin(default);
            moving.Draw(MeshesOnStage.Moving, mirrored, Atmosphere.Current.SunTone, Colour.White, float.MinValue);
        }
        finally
        {
            Raster.IsMirrored = false;
        }
    }

    /// <summary>Sees the other side of the plane. The nearest thing is the one that is nearest to the plane.</summary>
    static View Mirrored(in View view, Vector4 plane)
    {
        var clipped = ToolForWater.ClipProjection(view.Matrix * ToolForWater.MirrorMatrix(plane), plane);
        return new View(clipped with { Z = -clipped.Z });
    }

    sealed class Mirror(int size) : IDisposable
    {
        public RenderTarget Standing { get; } = new(size, size, hasDepth: true);
        public RenderTarget Moving { get; } = new(size, size, hasDepth: true);
        public Matrix4x4 Shown { get; set; }

        public void Dispose()
        {
            Standing.Dispose();
            Moving.Dispose();
        }
    }
}
