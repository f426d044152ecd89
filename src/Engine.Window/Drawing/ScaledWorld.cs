namespace Engine.Window.Drawing;

/// <summary>
/// Draws the world in more pixels than the window has, so that edges become smooth, or in fewer, where the game asks for
/// it.
/// </summary>
sealed class ScaledWorld(WorldPainter world)
{
    /// <summary>The pixels of a wider window are small enough by themselves.</summary>
    const int WidestSmoothed = 720;

    readonly Lazy<ShaderProgram> copy = new(() => new("picture.vert", "copy.frag"));
    readonly Shape wholePicture = Shape.WholePicture();
    RenderTarget? picture;

    /// <summary>Smooth edges at any size, however long it takes.</summary>
    public bool IsPatient { get; set; }

    /// <summary>Comes before drawing to the screen begins.</summary>
    /// <inheritdoc cref="WorldPainter.Prepare"/>
    public bool Prepare(Camera camera, Letterbox box)
    {
        var isPainted = world.Prepare(camera, box);
        var isSmoothed = IsPatient || GraphicsCard.Exists && box.Width <= WidestSmoothed;
        var width = Math.Min(isSmoothed ? box.Width * 2 : box.Width, Screen.WorldPixels);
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
        Raster.Copy();
        copy.Value.Use().Set("picture", 0, picture.Colour);
        wholePicture.Draw();
        Raster.Flat();
    }
}
