using Raylib_cs;
using SkiaSharp;

namespace Engine.Window.Drawing;

/// <summary>
/// An off-screen picture to draw into, with colours, depths or both. Colours always have all four channels: after a picture with only a
/// red channel, some software drivers drew nothing but red.
/// </summary>
sealed unsafe class RenderTarget : IDisposable
{
    public static readonly Colour Transparent = new(0, 0, 0, 0);

    readonly uint framebuffer;

    public RenderTarget(int width, int height, bool hasDepth, bool hasColours = true)
    {
        Width = Math.Max(1, width);
        Height = Math.Max(1, height);
        framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(framebuffer);
        if (hasColours)
        {
            Colour = Textures.Make(null, Width, Height);
            Rlgl.FramebufferAttach(framebuffer, Colour, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        }
        if (hasDepth)
        {
            Depth = Rlgl.LoadTextureDepth(Width, Height, useRenderBuffer: false);
            Rlgl.FramebufferAttach(framebuffer, Depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        }
        if (!Rlgl.FramebufferComplete(framebuffer))
            throw new InvalidOperationException($"The graphics driver cannot draw into a picture of {Width} x {Height}.");
        Rlgl.DisableFramebuffer();
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>The colour texture, or 0 if there is none.</summary>
    public uint Colour { get; }

    /// <summary>The depth texture, or 0 if there is none.</summary>
    public uint Depth { get; }

    /// <summary>Fills this picture with a colour, and directs all further drawing into it.</summary>
    public void Begin(Colour background)
    {
        Begin();
        Clear(background);
    }

    /// <summary>Directs all further drawing into this picture, over what it already shows.</summary>
    public void Begin()
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableFramebuffer(framebuffer);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    /// <summary>Directs all further drawing to the window again.</summary>
    public static void End()
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    /// <summary>Fills the current target (a picture or the window) with a colour, and resets its depths.</summary>
    public static void Clear(Colour colour)
    {
        Rlgl.EnableDepthMask(); // otherwise the depths would not be reset
        SKColor bytes = colour;
        Rlgl.ClearColor(bytes.Red, bytes.Green, bytes.Blue, bytes.Alpha);
        Rlgl.ClearScreenBuffers();
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(framebuffer); // also frees the depth texture
        if (Colour != 0) Rlgl.UnloadTexture(Colour);
    }
}
