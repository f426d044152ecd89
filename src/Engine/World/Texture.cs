namespace Engine;

/// <summary>One point of a <see cref="Texture"/>, 8 bits a channel.</summary>
public readonly record struct Pixel(byte Red, byte Green, byte Blue, byte Alpha);

/// <summary>A picture that the game reads and changes point by point. Rows run from the bottom upwards.</summary>
public sealed class Texture(int width, int height)
{
    readonly Pixel[] pixels = new Pixel[width * height];

    public int Width => width;
    public int Height => height;

    /// <summary>All points, row by row. Whoever changes some says so with <see cref="Apply"/>.</summary>
    public Span<Pixel> Pixels => pixels;

    public ref Pixel this[int x, int y] => ref pixels[y * width + x];

    /// <summary>How often it was changed, for those who show it.</summary>
    public int Version { get; private set; }

    public void Apply() => Version++;
}
