namespace Game.Tests.Aquarium;

/// <summary>Tests the card that presents a rare fish in the old quarter.</summary>
public sealed class RareFishCardTests : NewGameTest
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)] // everything takes half the time
    public void Card_ShowsItsCoverAndThenTheFish(float timeScale)
    {
        const int carp = 20001;
        XUpdate.SetTimeScale(timeScale);
        var isClosed = false;
        XXiYouUi.Show(carp, onClose: () => isClosed = true);
        var card = Stage.Find<XiYouUi>()!;

        // the cover disappears after 1.1 seconds of game time
        Seconds(1 / timeScale);
        Assert.True(card.CoverImage.Object.IsActiveSelf);
        Assert.False(card.RevealGroup.IsActiveSelf);

        Seconds(0.2 / timeScale);
        Assert.False(card.CoverImage.Object.IsActiveSelf);
        Assert.True(card.RevealGroup.IsActiveSelf);
        Assert.Equal("锦鲤", card.NameText.Value); // the carp

        Testing.Player.Tap(card.CloseButton);
        Assert.True(isClosed);
        Assert.False(card.Object.IsAlive());
    }
}
