namespace Engine.Window.Drawing;

/// <summary>
/// Draws the world in a higher resolution than the window has, which smooths edges, or in a lower one if <see cref="Screen.MaxWorldWidth"/>
/// asks for it.
/// </summary>
sealed class ScaledWorld(WorldPainter world)
{
    /// <summary>Windows wider than this get no higher resolution: their pixels are small enough.</summary>
    const int WidestSmoothed = 720;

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
        var isQuickToSmooth = GraphicsCard.Exists && box.Width <= WidestSmoothed;
        var wantedWidth = AlwaysSmoothsEdges || isQuickToSmooth ? box.Width * 2 : box.Width;
        var width = Math.Min(wantedWidth, Screen.MaxWorldWidth);
        if (picture != null && picture.Width != width)
        {
            picture.Dispose();
            picture = null;
        }
        if (width == box.Width) return isPainted;

        picture ??= new RenderTarget(width, width * box.Height / box.Width, hasDepth: true);
        picture.Begin();
        world.Draw(camera);
        RenderTarget.End();
        return isPainted;
    }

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
