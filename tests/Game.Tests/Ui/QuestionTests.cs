namespace Game.Tests.Ui;

public sealed class QuestionTests : SaveTest
{
    readonly List<string> answers = [];

    [Fact]
    public void OnlyTheFirstAnswerCounts_WhenBothButtonsAreTapped()
    {
        var question = XTipTempUi.Show("体力不足，是否增加体力？", isYes => answers.Add(isYes ? "yes" : "no"));
        Seconds(0.5);
        var view = question.Object.Get<TipTempUi>()!;

        view.NoButton.Click();
        view.YesButton.Click();
        Assert.Equal(["no"], answers);

        Frames();
        Assert.False(DialogManager.HasOpenDialog);
    }

    [Theory]
    [InlineData(XCommonTipsUi.KeepRareFish, "ok")]
    [InlineData(XCommonTipsUi.MoreNets, "ok", "ok", "cancel")] // stays open until it is cancelled, because the player may want several nets
    public void ConfirmationClosesWithItsFirstAnswer_UnlessItIsForMoreNets(int kind, params string[] expectedAnswers)
    {
        var panel = XCommonTipsUi.Show(kind, () => answers.Add("ok"), () => answers.Add("cancel")).Object;
        Seconds(0.5);
        var view = panel.Get<CommonTipsUi>()!;
        var shownKinds = Enumerable.Range(0, 6).Where(i => view.Groups[i].IsActive);
        Assert.Equal([kind], shownKinds); // only the text and buttons of this question are shown

        view.OkButtons[kind].Click();
        view.OkButtons[kind].Click();
        view.CancelButtons[kind].Click();

        Assert.Equal(expectedAnswers, answers);
        Assert.False(panel.IsAlive());
    }

    [Fact]
    public void CountOfNets_GrowsWhileThePanelIsOpen()
    {
        Player.Fish = new PlayerFishRecord();
        Player.Fish.NetCastCharges.Refresh();
        Player.Fish.NetCastCharges.Consume(2); // uses up all nets
        var count = XCommonTipsUi.Show(XCommonTipsUi.MoreNets, null).Object.Get<CommonTipsUi>()!.NetCountText;
        PassTime(1);
        Assert.Equal("0/2", count.Value);
        PassTime(GameBalance.NetRechargeSeconds);
        Assert.Equal("1/2", count.Value);
    }
}
