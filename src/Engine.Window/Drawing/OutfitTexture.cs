using Raylib_cs;
using SkiaSharp;

namespace Engine.Window.Drawing;

/// <summary>The table of outfits as the shaders read it: a row for each outfit, a pixel for each piece.</summary>
sealed class OutfitTexture
{
    int rowCount = -1;
    uint texture;

    /// <summary>Made anew when outfits were added.</summary>
    public uint Current
    {
        get
        {
            if (rowCount == Outfits.Rows.Count) return texture;
            rowCount = Outfits.Rows.Count;
            if (texture != 0) Rlgl.UnloadTexture(texture);
            return texture = Textures.Make(Pixels(), Outfits.Pieces, Math.Max(1, rowCount), isSmooth: false);
        }
    }

    static byte[] Pixels()
    {
        if (Outfits.Rows.Count == 0) return [.. Enumerable.Repeat((byte)255, Outfits.Pieces * 4)];
        return [.. Outfits.Rows.SelectMany(row => row).Select(colour => (SKColor)colour).SelectMany(bytes => new[] { bytes.Red, bytes.Green, bytes.Blue, bytes.Alpha })];
    }
}
