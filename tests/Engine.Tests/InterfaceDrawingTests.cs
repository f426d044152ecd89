using System.Numerics;
using Engine.Window.Interface;

namespace Engine.Tests;

public sealed class InterfaceDrawingTests
{
    /// <summary>A shelf is a strip of a texture in which pictures lie side by side.</summary>
    [Fact]
    public void Shelf_ReservesNoPixelTwice_AndJoinsFreedStretches()
    {
        const int shelfWidth = 200;
        var random = new Random(7);
        var shelf = new Shelf(y: 0, height: 8, shelfWidth);
        var reserved = new List<(int X, int Width)>();

        // reserve and free stretches in random order
        for (var i = 0; i < 2000; i++)
        {
            var width = random.Next(1, 40);
            var shouldReserve = random.Next(2) == 0;
            var isReserved = shouldReserve && Reserve(width);
            if (!isReserved && reserved.Count > 0) FreeOne();
        }

        // when all are freed, the shelf counts as empty only if the free stretches have become one again
        foreach (var (x, width) in reserved) shelf.Free(x, width);
        Assert.True(shelf.IsEmpty);

        // returns false if the shelf has no room
        bool Reserve(int width)
        {
            var place = shelf.Take(width);
            if (place == null) return false;
            var x = place.Value;
            Assert.InRange(x, 0, shelfWidth - width);
            Assert.DoesNotContain(reserved, other => x < other.X + other.Width && other.X < x + width); // no overlap
            reserved.Add((x, width));
            return true;
        }

        void FreeOne()
        {
            var freed = reserved[random.Next(reserved.Count)];
            reserved.Remove(freed);
            shelf.Free(freed.X, freed.Width);
        }
    }

    /// <summary>
    /// The interface is redrawn only in the marked areas, and then blended over the world. A pixel in two areas would be blended twice.
    /// </summary>
    [Fact]
    public void CellMap_ReturnsEachMarkedPixelInExactlyOneArea()
    {
        const int width = 500, height = 300;
        var random = new Random(7);
        var map = new CellMap(width, height);
        var areas = new List<Area>();
        for (var round = 0; round < 50; round++)
        {
            // mark up to five rectangles, and take the areas that cover them
            var marks = Enumerable.Range(0, random.Next(6)).Select(_ => RandomMark()).ToArray();
            foreach (var mark in marks) map.Mark(mark);
            map.Take(areas);

            var areaCounts = CountAreasOfPixels();
            for (var x = 0; x < width; x++)
            {
                for (var y = 0; y < height; y++)
                {
                    var isMarked = marks.Any(mark => !mark.Misses(new Vector2(x, y), new Vector2(x + 1, y + 1)));
                    if (isMarked && areaCounts[x, y] == 0) Assert.Fail($"Pixel {x}, {y} is marked, but in no area.");
                    if (areaCounts[x, y] > 1) Assert.Fail($"Pixel {x}, {y} is in {areaCounts[x, y]} areas.");
                }
            }
        }

        Pane RandomMark()
        {
            var corner = new Vector2(random.Next(-50, width), random.Next(-50, height)); // may lie outside the picture
            return new Pane(corner, corner + new Vector2(random.Next(1, 200), random.Next(1, 100)));
        }

        // returns for each pixel in how many areas it lies
        int[,] CountAreasOfPixels()
        {
            var counts = new int[width, height];
            foreach (var area in areas)
            {
                for (var x = area.X; x < area.X + area.Width; x++)
                {
                    for (var y = area.Y; y < area.Y + area.Height; y++) counts[x, y]++;
                }
            }
            return counts;
        }
    }
}
