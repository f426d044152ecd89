namespace Game.Tests.Ui;

public sealed class LayoutTests : StageTest
{
    [Fact]
    public void AHiddenPartKeepsItsPlaceInTheRow()
    {
        var row = new SceneObject("row");
        var parts = new[] { 100f, 50f }.Select(width =>
        {
            var part = new SceneObject("part", row).Add<Rect>();
            part.Width = width;
            return part.Object;
        }).ToArray();
        row.Add<XHorizontalLayoutGroup>().Spacing = 10;
        parts[0].SetActive(false);
        Frames();
        Assert.Equal([-30, 55], parts.Select(part => part.LocalPosition.X));
    }

    [Theory]
    [InlineData(1080, 1920, 0)]
    [InlineData(1080, 2341, 210)]
    [InlineData(1440, 3000, 165)]
    [InlineData(1536, 2048, -240)]
    public void TheEdgesOfAHighScreenLieOutsideTheFrame(int width, int height, int offset) =>
        Assert.Equal(offset, XUiScale.EdgeOffset(width, height));
}
