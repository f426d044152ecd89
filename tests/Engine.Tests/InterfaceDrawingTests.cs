using System.Numerics;
using Engine.Window.Interface;

namespace Engine.Tests;

public sealed class InterfaceDrawingTests
{
    [Fact]
    public void AShelfNeverGivesAPlaceTwice_AndGrowsTogetherAgain()
    {
        const int width = 200;
        var random = new Random(7);
        var shelf = new Shelf(0, 8, width);
        var taken = new List<(int X, int Width)>();
        for (var i = 0; i < 2000; i++)
        {
            var needed = random.Next(1, 40);
            if (random.Next(2) == 0 && shelf.Take(needed) is { } x)
            {
                Assert.True(x >= 0 && x + needed <= width);
                Assert.DoesNotContain(taken, other => x < other.X + other.Width && other.X < x + needed);
                taken.Add((x, needed));
            }
            else if (taken.Count > 0)
            {
                var returned = taken[random.Next(taken.Count)];
                taken.Remove(returned);
                shelf.Free(returned.X, returned.Width);
            }
        }
        foreach (var (x, used) in taken) shelf.Free(x, used);
        Assert.True(shelf.IsEmpty);
    }

    [Fact]
    public void MarkedAreasAreTakenOnceAndWhole()
    {
        const int width = 500, height = 300;
        var random = new Random(7);
        var map = new CellMap(width, height);
        var areas = new List<Area>();
        for (var round = 0; round < 50; round++)
        {
            var marks = Enumerable.Range(0, random.Next(6)).Select(_ =>
            {
                var corner = new Vector2(random.Next(-50, width), random.Next(-50, height));
                return new Pane(corner, corner + new Vector2(random.Next(1, 200), random.Next(1, 100)));
            }).ToArray();
            foreach (var mark in marks) map.Mark(mark);
            map.Take(areas);

            var covered = new int[width, height];
            foreach (var area in areas)
                for (var x = area.X; x < area.X + area.Width; x++)
                    for (var y = area.Y; y < area.Y + area.Height; y++) covered[x, y]++;
            for (var x = 0; x < width; x++)
                for (var y = 0; y < height; y++)
                {
                    var isMarked = marks.Any(mark => !mark.Misses(new Vector2(x, y), new Vector2(x + 1, y + 1)));
                    Assert.True(isMarked ? covered[x, y] == 1 : covered[x, y] <= 1, $"{x}, {y} is covered {covered[x, y]} times.");
                }
        }
    }
}
