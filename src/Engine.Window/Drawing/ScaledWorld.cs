namespace Engine.Window.Drawing;

/// <summary>
/// Renders the world at a higher resolution than the window's to smooth edges, or at a lower one if <see cref="Screen.MaxWorldWidth"/>
/// requires it.
/// </summary>
sealed class ScaledWorld(WorldPainter world)
{
    /// <summary>In wider windows the resolution is not raised: their pixels are small enough to hide jagged edges.</summary>
    const int WidestSmoothed = 720;

    /// <summary>Maximum width of the picture. Graphics drivers limit its height, which is nearly twice as large.</summary>
    const int MaxWidth = 4096;

    readonly Lazy<ShaderProgram> copy = new(() => new("picture.vert", "copy.frag"));
    readonly Shape wholePicture = Shape.WholePicture();

    /// <summary>The world in a higher or lower resolution than the window's. Null when it is drawn directly to the window.</summary>
    RenderTarget? picture;

    /// <summary>Whether to smooth edges in a window of any size, however long it takes.</summary>
    public bool AlwaysSmoothsEdges { get; set; }

    /// <summary>Paints everything that must be ready before drawing to the window begins.</summary>
    /// <inheritdoc cref="WorldPainter.Prepare"/>
    public bool Prepare(Camera camera, Letterbox box)
    {
        var isPainted = world.Prepare(camera, box);
        var width = AlwaysSmoothsEdges ? Math.Min(box.Width * 2, MaxWidth) : QuickWidth(box);
        var height = width * box.Height / box.Width;
        var needsPicture = width != box.Width; // otherwise Draw draws directly to the window
        if (picture != null && (!needsPicture || picture.Width != width))
        {
            picture.Dispose();
            picture = null;
        }
        if (NeedsSmoothing(box, width)) world.PrepareSmoothEdges(camera, width, height);
        if (!needsPicture) return isPainted;

        picture ??= new RenderTarget(width, height, hasDepth: true);
        picture.Begin();
        world.Draw(camera);
        RenderTarget.End();
        return isPainted;
    }

    /// <summary>Returns the width, in pixels, at which the world can be drawn in every frame.</summary>
    static int QuickWidth(Letterbox box)
    {
        var isQuickToSmooth = GraphicsCard.Exists && box.Width <= WidestSmoothed;
        return Math.Min(isQuickToSmooth ? box.Width * 2 : box.Width, Screen.MaxWorldWidth);
    }

    /// <summary>Whether the edges of moving things must be smoothed when the world is drawn at this width.</summary>
    static bool NeedsSmoothing(Letterbox box, int width)
    {
        if (width > box.Width) return false; // scaling the picture down smooths all edges
        if (GraphicsCard.Exists) return width < box.Width; // the card smooths edges in the window, but not in off-screen pictures
        var isSlow = Screen.MaxWorldWidth < Screen.Width; // the game has lowered the resolution
        return !isSlow;
    }

    /// <summary>Draws the world directly, or copies the picture from <see cref="Prepare"/> if the resolution differs.</summary>
    public void Draw(Camera camera)
    {
        if (picture == null)
        {
            world.Draw(camera);
            return;
        }
        Raster.SetCopying();
        copy.Value.Use().Set("picture", slot: 0, picture.Colour);
        wholePicture.Draw();
        Raster.RestoreDefaults();
    }
}
