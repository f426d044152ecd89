using Raylib_cs;

namespace Engine.Window.Drawing;

static unsafe class Textures
{
    // OpenGL texture parameters, and their values
    const int MagFilter = 0x2800, MinFilter = 0x2801, WrapS = 0x2802, WrapT = 0x2803;
    const int Nearest = 0x2600, Linear = 0x2601, Repeat = 0x2901, ClampToEdge = 0x812F;

    /// <summary>Creates a texture on the graphics card, and returns its id in OpenGL.</summary>
    /// <param name="pixels">null for an empty texture, to be filled later</param>
    /// <param name="isSmooth">whether colours between texels are interpolated</param>
    public static uint Make(
        byte[]? pixels,
        int width,
        int height,
        PixelFormat format = PixelFormat.UncompressedR8G8B8A8,
        bool isSmooth = true,
        bool repeats = false)
    {
        uint texture;
        fixed (byte* first = pixels) texture = Rlgl.LoadTexture(first, width, height, format, mipmapCount: 1);
        var filter = isSmooth ? Linear : Nearest;
        var wrap = repeats ? Repeat : ClampToEdge;
        Rlgl.TextureParameters(texture, MinFilter, filter);
        Rlgl.TextureParameters(texture, MagFilter, filter);
        Rlgl.TextureParameters(texture, WrapS, wrap);
        Rlgl.TextureParameters(texture, WrapT, wrap);
        return texture;
    }
}
