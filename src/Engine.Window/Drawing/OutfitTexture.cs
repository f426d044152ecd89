using Raylib_cs;
using SkiaSharp;

namespace Engine.Window.Drawing;

/// <summary>The colours of all <see cref="Outfits"/> as a texture: a row for each outfit, a texel for each piece of clothing.</summary>
sealed class OutfitTexture
{
    int rowCount = -1; // of the texture; -1: there is none yet
    uint texture;

    /// <summary>The texture with all outfits so far. It is rebuilt after outfits are added.</summary>
    public uint Current
    {
        get
        {
            if (rowCount == Outfits.Rows.Count) return texture;
            rowCount = Outfits.Rows.Count;
            if (texture != 0) Rlgl.UnloadTexture(texture);
            texture = Textures.Make(Pixels(), Outfits.Pieces, Math.Max(1, rowCount), isSmooth: false);
            return texture;
        }
    }

    static byte[] Pixels()
    {
        if (Outfits.Rows.Count == 0) return [.. Enumerable.Repeat((byte)255, Outfits.Pieces * 4)]; // one white row
        var colours = Outfits.Rows.SelectMany(row => row).Select(colour => (SKColor)colour);
        return [.. colours.SelectMany(colour => new[] { colour.Red, colour.Green, colour.Blue, colour.Alpha })];
    }
}
