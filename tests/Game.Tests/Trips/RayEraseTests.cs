namespace Game.Tests.Trips;

/// <summary>A floor of 10 by 10 points, one unit each.</summary>
public sealed class RayEraseTests : StageTest
{
    const int Size = 10;

    static readonly Ray middle = new(new(0, 1, 0), -Vector3.UnitY), beside = new(new(6, 1, 0), -Vector3.UnitY);

    static Texture Picture(int width, int height, Pixel pixel)
    {
        var picture = new Texture(width, height);
        picture.Pixels.Fill(pixel);
        return picture;
    }

    static RayErase Floor(byte dirt, Pixel brush)
    {
        var floor = new SceneObject("floor");
        floor.Add<FlatCollider>().Size = new(Size);
        var eraser = floor.Add<RayErase>();
        eraser.PlaneRenderer = floor.Add<MudLayer>();
        eraser.PlaneRenderer.Size = new(Size);
        eraser.SourceTexture = Picture(Size, Size, new(0, 1, 2, dirt));
        eraser.Brushes = [Picture(2, 2, brush), Picture(4, 5, brush)];
        return eraser;
    }

    [Theory]
    [InlineData(255, 255, 255, true, 1, 0, 0)]
    [InlineData(255, 204, 26, true, 1, 0, 51)]
    [InlineData(63, 255, 255, true, 0, 0, 0)] // too thin to count, wiped all the same
    [InlineData(0, 255, 255, true, 0, 0, 0)]
    [InlineData(255, 203, 255, true, 0, 0, 255)] // the brush is too weak
    [InlineData(255, 255, 25, true, 0, 0, 255)]
    [InlineData(255, 230, 255, false, 1, 230, 255)] // only marked
    public void ABrushWipesOrMarks(byte dirt, byte brushRed, byte brushAlpha, bool clears, int found, byte red, byte alpha)
    {
        var eraser = Floor(dirt, new(brushRed, 0, 0, brushAlpha));
        Assert.Equal(-1, eraser.StrokeAtRay(beside, clears));
        Assert.Equal(found, eraser.StrokeAtRay(middle, clears));
        Assert.Equal(new Pixel(red, 1, 2, alpha), eraser.WorkTexture[5, 5]);
        Assert.Equal(new Pixel(0, 1, 2, dirt), eraser.WorkTexture[6, 5]);
        Assert.Equal(new Pixel(0, 1, 2, dirt), eraser.SourceTexture[5, 5]);
    }

    /// <summary>20 points are scraped; more than 3 of them must be dirty.</summary>
    [Theory]
    [InlineData(3, false, true)]
    [InlineData(4, true, true)]
    [InlineData(0, false, false)]
    public void AScrapeTellsWhetherThereWasMuch(int dirty, bool much, bool any)
    {
        var eraser = Floor(0, new(255, 0, 0, 255));
        for (var i = 0; i < dirty; i++) eraser.WorkTexture[3, 3 + i] = new(0, 0, 0, 255);
        Assert.Equal(much, eraser.ScrapeRect(middle, edgeColumns: 1, out var left, out var right, out var found));
        Assert.Equal((any, false, any), (left, right, found));
        Assert.False(eraser.ScrapeRect(middle, edgeColumns: 0, out _, out _, out found) || found);
    }

    [Fact]
    public void AtTheEdgeABrushReachesOverIt()
    {
        var eraser = Floor(255, new(255, 0, 0, 255));
        Assert.True(eraser.EraseWithBrush(new(new(-4.9f, 1, -4.9f), -Vector3.UnitY), 1));
        Assert.Equal(2 * 3, eraser.WorkTexture.Pixels.ToArray().Count(point => point.Alpha == 0));
    }
}
