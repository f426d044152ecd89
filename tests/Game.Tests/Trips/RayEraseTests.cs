namespace Game.Tests.Trips;

/// <summary>Tests wiping dirt off a floor of 10 by 10 world units. Its texture has one pixel per unit.</summary>
public sealed class RayEraseTests : StageTest
{
    const int Size = 10;

    static readonly Ray rayToMiddle = new(new(0, 1, 0), -Vector3.UnitY);
    static readonly Ray rayPastTheFloor = new(new(6, 1, 0), -Vector3.UnitY);

    static Texture FilledTexture(int width, int height, Pixel pixel)
    {
        var texture = new Texture(width, height);
        texture.Pixels.Fill(pixel);
        return texture;
    }

    /// <param name="dirt">0 to 255, for the whole floor</param>
    static RayErase CreateFloor(byte dirt, Pixel brush)
    {
        var floor = new SceneObject("floor");
        floor.Add<FlatCollider>().Size = new(Size);
        var eraser = floor.Add<RayErase>();
        eraser.PlaneRenderer = floor.Add<MudLayer>();
        eraser.PlaneRenderer.Size = new(Size);
        eraser.SourceTexture = FilledTexture(Size, Size, new(0, 1, 2, dirt)); // only the alpha channel is dirt
        eraser.Brushes = [FilledTexture(2, 2, brush), FilledTexture(4, 5, brush)]; // the usual one and the large one
        return eraser;
    }

    [Theory]
    // dirt, red and alpha of the brush, and whether it clears the dirt; then the result, and red and alpha of the floor
    [InlineData(255, 255, 255, true, RayErase.DirtFound, 0, 0)] // removes all dirt
    [InlineData(255, 204, 26, true, RayErase.DirtFound, 0, 51)] // the weakest brush leaves some: 255 - 204
    [InlineData(63, 255, 255, true, RayErase.NoDirtFound, 0, 0)] // too little dirt to be reported, but removed all the same
    [InlineData(0, 255, 255, true, RayErase.NoDirtFound, 0, 0)] // no dirt
    [InlineData(255, 203, 255, true, RayErase.NoDirtFound, 0, 255)] // a brush with too little red does nothing
    [InlineData(255, 255, 25, true, RayErase.NoDirtFound, 0, 255)] // a brush with too little alpha does nothing
    [InlineData(255, 230, 255, false, RayErase.DirtFound, 230, 255)] // only marks the dirt as washed, in the red channel
    public void Stroke_ClearsOrMarksTheDirtUnderTheBrush(
        byte dirt, byte brushRed, byte brushAlpha, bool clearsAlpha, int expectedResult, byte expectedRed, byte expectedAlpha)
    {
        var eraser = CreateFloor(dirt, new(brushRed, 0, 0, brushAlpha));

        var resultBesideTheFloor = eraser.StrokeAtRay(rayPastTheFloor, clearsAlpha);
        var result = eraser.StrokeAtRay(rayToMiddle, clearsAlpha);

        Assert.Equal(RayErase.RayMissed, resultBesideTheFloor);
        Assert.Equal(expectedResult, result);
        Assert.Equal(new Pixel(expectedRed, 1, 2, expectedAlpha), eraser.WorkTexture[5, 5]);
        Assert.Equal(new Pixel(0, 1, 2, dirt), eraser.WorkTexture[6, 5]); // outside the brush
        Assert.Equal(new Pixel(0, 1, 2, dirt), eraser.SourceTexture[5, 5]);
    }

    [Theory]
    [InlineData(3, false, true)]
    [InlineData(4, true, true)]
    [InlineData(0, false, false)]
    public void Scrape_ReportsWhetherMoreThanThreeOfItsTwentyPixelsWereDirty(int dirtyPixels, bool expectedVeryDirty, bool expectedDirty)
    {
        var eraser = CreateFloor(dirt: 0, new(255, 0, 0, 255));

        // only the leftmost column of the scraped rectangle is dirty
        const int left = 3, bottom = 3;
        for (var i = 0; i < dirtyPixels; i++) eraser.WorkTexture[left, bottom + i] = new(0, 0, 0, 255);

        var isVeryDirty = eraser.ScrapeRect(rayToMiddle, edgeColumns: 1, out var isLeftDirty, out var isRightDirty, out var isDirty);
        Assert.Equal(expectedVeryDirty, isVeryDirty);
        Assert.Equal(expectedDirty, isLeftDirty);
        Assert.False(isRightDirty);
        Assert.Equal(expectedDirty, isDirty);

        // the first scrape has removed everything
        isVeryDirty = eraser.ScrapeRect(rayToMiddle, edgeColumns: 0, out _, out _, out isDirty);
        Assert.False(isVeryDirty);
        Assert.False(isDirty);
    }

    [Fact]
    public void BrushOverTheCorner_ErasesOnlyPixelsOfTheTexture()
    {
        var eraser = CreateFloor(dirt: 255, new(255, 0, 0, 255));
        var rayToCorner = new Ray(new(-4.9f, 1, -4.9f), -Vector3.UnitY);

        var isHit = eraser.EraseWithBrush(rayToCorner, brushIndex: 1);

        Assert.True(isHit);
        var erasedPixels = eraser.WorkTexture.Pixels.ToArray().Count(pixel => pixel.Alpha == 0);
        Assert.Equal(2 * 3, erasedPixels); // the rest of the 4 by 5 brush lies outside the texture
    }
}
