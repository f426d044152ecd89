using Raylib_cs;
using SkiaSharp;

namespace Engine.Window.Drawing;

/// <summary>
/// A picture to draw into, of colours, of depths or of both. It never has some colours only: after one that had just red,
/// software drivers were seen to draw nothing but red.
/// </summary>
sealed unsafe class RenderTarget : IDisposable
{
    readonly uint framebuffer;

    public RenderTarget(int width, int height, bool hasDepth, bool hasColours = true)
    {
        (width, height) = (Math.Max(1, width), Math.Max(1, height));
        (Width, Height) = (width, height);
        framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(framebuffer);
        if (hasColours)
        {
            Colour = Textures.Make(null, width, height);
            Rlgl.FramebufferAttach(framebuffer, Colour, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        }
        if (hasDepth)
        {
            Depth = Rlgl.LoadTextureDepth(width, height, false);
            Rlgl.FramebufferAttach(framebuffer, Depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        }
        if (!Rlgl.FramebufferComplete(framebuffer)) throw new InvalidOperationException($"The graphics driver cannot draw into a picture of {width} x {height}.");
        Rlgl.DisableFramebuffer();
    }

    public int Width { get; }
    public int Height { get; }
    public uint Colour { get; }
    public uint Depth { get; }

    /// <summary>What follows is drawn into this picture, which begins as a single colour.</summary>
    public void Begin(Colour background)
    {
        Begin();
        Clear(background);
    }

    /// <summary>What follows is drawn over this picture.</summary>
    public void Begin()
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableFramebuffer(framebuffer);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    /// <summary>What follows is drawn to the window again.</summary>
    public static void End()
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    /// <summary>Empties whatever is drawn into right now.</summary>
    public static void Clear(Colour colour)
    {
        Rlgl.EnableDepthMask();
        SKColor bytes = colour;
        Rlgl.ClearColor(bytes.Red, bytes.Green, bytes.Blue, bytes.Alpha);
        Rlgl.ClearScreenBuffers();
    }

    public void Dispose()
    {
        // The depth texture goes with its framebuffer.
        Rlgl.UnloadFramebuffer(framebuffer);
        if (Colour != 0) Rlgl.UnloadTexture(Colour);
    }
}
