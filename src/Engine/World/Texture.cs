namespace Engine;

/// <summary>One pixel of a <see cref="Texture"/>, with 8 bits per channel.</summary>
public readonly record struct Pixel(byte Red, byte Green, byte Blue, byte Alpha);

/// <summary>A picture whose pixels the game reads and changes. The first row is the lowest one.</summary>
public sealed class Texture(int width, int height)
{
    readonly Pixel[] pixels = new Pixel[width * height];

    public int Width => width;
    public int Height => height;

    /// <summary>All pixels, row by row. Call <see cref="Apply"/> after changing some.</summary>
    public Span<Pixel> Pixels => pixels;

    public ref Pixel this[int x, int y] => ref pixels[y * width + x];

    /// <summary>Number of changes so far. A component that displays the texture compares it to know when to update.</summary>
    public int Version { get; private set; }

    /// <summary>Makes changed pixels visible.</summary>
    public void Apply() => Version++;
}
