namespace Game.Tests.Aquarium;

public sealed class RareFishCardTests : NewGameTest
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void TheCardTurnsToTheFish_AndLeadsToTheNext(float speed)
    {
        XUpdate.SetTimeScale(speed);
        var closed = false;
        XXiYouUi.Show(20001, () => closed = true);
        var card = Stage.Find<XiYouUi>()!;
        Seconds(1 / speed);
        Assert.Equal((true, false), (card.CoverImage.Object.IsActiveSelf, card.RevealGroup.IsActiveSelf));
        Seconds(0.2 / speed);
        Assert.Equal((false, true, "锦鲤"), (card.CoverImage.Object.IsActiveSelf, card.RevealGroup.IsActiveSelf, card.NameText.Value));
        Testing.Player.Tap(card.CloseButton);
        Assert.True(closed && !card.Object.IsAlive());
    }
}
