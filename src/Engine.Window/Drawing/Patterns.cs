using System.Numerics;

namespace Engine.Window.Drawing;

/// <summary>Pictures that repeat without a seam, calculated at the start.</summary>
static class Patterns
{
    /// <summary>Bright lines halfway between scattered points: light on the sea bed, swell, the edge of foam.</summary>
    public static uint Net()
    {
        const int Size = 256, Cells = 7;
        var random = new Random(5);
        var points = new Vector2[Cells, Cells];
        for (var x = 0; x < Cells; x++)
            for (var y = 0; y < Cells; y++)
                points[x, y] = new Vector2(x + Jitter(), y + Jitter()) / Cells;

        return Make(Size, (x, y) =>
        {
            var (nearest, second) = DistancesToNearest(points, new Vector2(x + 0.5f, y + 0.5f) / Size);
            return MathF.Pow(1 - Math.Clamp((second - nearest) * Cells * 1.05f, 0, 1), 1.2f);
        });

        float Jitter() => 0.15f + 0.7f * random.NextSingle();
    }

    /// <summary>Soft patches.</summary>
    public static uint Clouds()
    {
        const int Size = 128, Waves = 14;
        var random = new Random(6);
        var waves = new (int X, int Y, float Phase, float Height)[Waves];
        for (var i = 0; i < Waves; i++)
            waves[i] = (random.Next(-3, 4), random.Next(-3, 4), random.NextSingle() * MathF.Tau, 0.5f + random.NextSingle());

        return Make(Size, (x, y) =>
        {
            var sum = waves.Sum(wave => wave.Height * MathF.Sin(MathF.Tau * (wave.X * x + wave.Y * y) / Size + wave.Phase));
            var share = Math.Clamp((sum / 3.2f - 0.15f) * 1.4f, 0, 1);
            return share * share * (3 - 2 * share);
        });
    }

    static (float Nearest, float Second) DistancesToNearest(Vector2[,] points, Vector2 place)
    {
        var cells = points.GetLength(0);
        int cellX = (int)(place.X * cells), cellY = (int)(place.Y * cells);
        float nearest = 9, second = 9;
        for (var x = cellX - 2; x <= cellX + 2; x++)
            for (var y = cellY - 2; y <= cellY + 2; y++)
            {
                var way = points[(x + cells) % cells, (y + cells) % cells] - place;
                var distance = (way - Vector2.Round(way)).Length();
                if (distance < nearest) (nearest, second) = (distance, nearest);
                else if (distance < second) second = distance;
            }
        return (nearest, second);
    }

    static uint Make(int size, Func<int, int, float> value)
    {
        var pixels = new byte[size * size];
        Parallel.For(0, size, y =>
        {
            for (var x = 0; x < size; x++) pixels[y * size + x] = (byte)(value(x, y) * 255);
        });
        return Textures.Make(pixels, size, size, Raylib_cs.PixelFormat.UncompressedGrayscale, repeats: true);
    }
}
