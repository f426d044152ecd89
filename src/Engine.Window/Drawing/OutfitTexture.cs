using Raylib_cs;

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
        return [.. Outfits.Rows.SelectMany(row => row).SelectMany(colour => new[] { ToByte(colour.R), ToByte(colour.G), ToByte(colour.B), (byte)255 })];
    }

    static byte ToByte(float part) => (byte)(part * 255 + 0.5f);
}
