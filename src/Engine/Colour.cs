using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A colour with channels from 0 to 1.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static readonly Colour White = new(1, 1, 1);
    public static readonly Colour Clear = new(1, 1, 1, 0);

    /// <summary>Converts 0xRRGGBB to an opaque colour.</summary>
    public static implicit operator Colour(int rgb) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f);

    public static implicit operator SKColor(Colour colour) =>
        new(ToByte(colour.R), ToByte(colour.G), ToByte(colour.B), ToByte(colour.A));

    static byte ToByte(float channel) => (byte)(Math.Clamp(channel, 0, 1) * 255 + 0.5f);

    /// <summary>Parses "#RRGGBB".</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Colour colour)
    {
        var isColour = int.TryParse(text[1..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var rgb);
        colour = rgb;
        return isColour;
    }

    public Vector3 Rgb => new(R, G, B);

    public Colour WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>Blends with another colour.</summary>
    /// <param name="share">0 gives this colour, 1 the other one</param>
    public Colour Mix(Colour other, float share) => new(
        R + (other.R - R) * share,
        G + (other.G - G) * share,
        B + (other.B - B) * share,
        A + (other.A - A) * share);

    /// <summary>Returns a brighter colour for a factor above 1, a darker one below. Alpha is unchanged.</summary>
    public Colour Times(float factor) => new(Math.Min(1, R * factor), Math.Min(1, G * factor), Math.Min(1, B * factor), A);
}
