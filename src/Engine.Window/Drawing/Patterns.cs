using System.Numerics;

namespace Engine.Window.Drawing;

/// <summary>Seamless grey textures, calculated when the game starts.</summary>
static class Patterns
{
    /// <summary>
    /// Creates a net of bright lines, the borders of Voronoi cells. Water uses it for the light on the sea bed, for swell and for the edge
    /// of foam.
    /// </summary>
    public static uint Net()
    {
        const int Size = 256, Cells = 7;
        var random = new Random(5);
        var points = new Vector2[Cells, Cells];
        for (var x = 0; x < Cells; x++)
            for (var y = 0; y < Cells; y++)
                points[x, y] = new Vector2(x + Jitter(), y + Jitter()) / Cells;
        return Make(Size, Brightness);

        float Jitter() => 0.15f + 0.7f * random.NextSingle(); // a random place in the cell, not too near its sides

        float Brightness(int x, int y)
        {
            var (nearest, second) = DistancesToNearest(points, new Vector2(x + 0.5f, y + 0.5f) / Size);
            var fromBorder = (second - nearest) * Cells; // 0 where both points are equally near
            return MathF.Pow(1 - Math.Clamp(fromBorder * 1.05f, 0, 1), 1.2f); // raise 1.05 or 1.2 for narrower lines
        }
    }

    /// <summary>Creates soft patches, a sum of random waves.</summary>
    public static uint Clouds()
    {
        const int Size = 128, Waves = 14;
        var random = new Random(6);
        var waves = new (int X, int Y, float Phase, float Height)[Waves]; // X and Y: periods across the texture
        for (var i = 0; i < Waves; i++)
            waves[i] = (random.Next(-3, 4), random.Next(-3, 4), random.NextSingle() * MathF.Tau, 0.5f + random.NextSingle());

        return Make(Size, Density);

        float Density(int x, int y)
        {
            var sum = waves.Sum(wave =>
            {
                var angle = MathF.Tau * (wave.X * x + wave.Y * y) / Size + wave.Phase;
                return wave.Height * MathF.Sin(angle);
            });
            var height = sum / 3.2f; // mostly between -1 and 1
            const float ClearHeight = 0.15f, EdgeSharpness = 1.4f; // below ClearHeight the sky is clear
            var share = Math.Clamp((height - ClearHeight) * EdgeSharpness, 0, 1);
            return share * share * (3 - 2 * share); // smoothstep
        }
    }

    /// <summary>
    /// Returns the distances to the two nearest points, including across the edges of the texture, whose size counts as 1.
    /// </summary>
    /// <param name="points">one in each cell of a grid</param>
    static (float Nearest, float Second) DistancesToNearest(Vector2[,] points, Vector2 position)
    {
        var cells = points.GetLength(0);
        var cellX = (int)(position.X * cells);
        var cellY = (int)(position.Y * cells);
        float nearest = 9, second = 9; // more than any distance in the texture
        const int Reach = 2; // the second nearest point may be two cells away
        for (var x = cellX - Reach; x <= cellX + Reach; x++)
        {
            for (var y = cellY - Reach; y <= cellY + Reach; y++)
            {
                var offset = points[(x + cells) % cells, (y + cells) % cells] - position;
                var shortestWay = offset - Vector2.Round(offset); // may lead across an edge of the texture
                var distance = shortestWay.Length();
                if (distance < nearest)
                {
                    second = nearest;
                    nearest = distance;
                }
                else if (distance < second) second = distance;
            }
        }
        return (nearest, second);
    }

    /// <summary>Creates a square grey texture that repeats.</summary>
    /// <param name="brightness">returns 0 to 1 for the x and y of a pixel</param>
    static uint Make(int size, Func<int, int, float> brightness)
    {
        var pixels = new byte[size * size];
        Parallel.For(0, size, y =>
        {
            for (var x = 0; x < size; x++) pixels[y * size + x] = (byte)(brightness(x, y) * 255);
        });
        return Textures.Make(pixels, size, size, Raylib_cs.PixelFormat.UncompressedGrayscale, repeats: true);
    }
}
