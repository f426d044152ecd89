using Raylib_cs;

namespace Engine.Window.Drawing;

/// <summary>Draws the world in fewer pixels than the window has, where the game asks for it, and spreads them over the window.</summary>
sealed class CoarseWorld(WorldPainter world)
{
    readonly ShaderProgram copy = new("picture.vert", "copy.frag");
    readonly Shape wholePicture = Shape.WholePicture();
    RenderTarget? picture;

    /// <summary>Comes before drawing to the screen begins.</summary>
    public void Prepare(Camera camera, Letterbox box)
    {
        world.Prepare(camera, box);
        var width = Math.Min(box.Width, Screen.WorldPixels);
        if (picture != null && picture.Width != width)
        {
            picture.Dispose();
            picture = null;
        }
        if (width == box.Width) return;
        picture ??= new RenderTarget(width, width * box.Height / box.Width, hasDepth: true);
        picture.Begin();
        world.Draw(camera);
        Rlgl.DisableFramebuffer();
    }

    public void Draw(Camera camera)
    {
        if (picture == null)
        {
            world.Draw(camera);
            return;
        }
        Raster.Copy();
        copy.Use().Set("picture", 0, picture.Colour);
        wholePicture.Draw();
        Raster.Flat();
    }
}
