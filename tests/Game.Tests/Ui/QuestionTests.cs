namespace Game.Tests.Ui;

public sealed class QuestionTests : SaveTest
{
    readonly List<string> answers = [];

    [Fact]
    public void OnlyTheFirstAnswerCounts()
    {
        var question = XTipTempUi.Show("体力不足，是否增加体力？", yes => answers.Add($"{yes}"));
        Seconds(0.5);
        var view = question.Object.Get<TipTempUi>()!;
        view.NoButton.Click();
        view.YesButton.Click();
        Assert.Equal(["False"], answers);
        Frames();
        Assert.False(DialogManager.HasOpenDialog);
    }

    [Theory]
    [InlineData(XCommonTipsUi.KeepRareFish, "ok")]
    [InlineData(XCommonTipsUi.MoreNets, "ok", "ok", "cancel")]
    public void AConfirmationIsAnsweredOnce_NetsCanBeAskedForAgainAndAgain(int kind, params string[] expected)
    {
        var panel = XCommonTipsUi.Show(kind, () => answers.Add("ok"), () => answers.Add("cancel")).Object;
        Seconds(0.5);
        var view = panel.Get<CommonTipsUi>()!;
        Assert.Equal([kind], Enumerable.Range(0, 6).Where(i => view.Groups[i].IsActive));
        view.OkButtons[kind].Click();
        view.OkButtons[kind].Click();
        view.CancelButtons[kind].Click();
        Assert.Equal(expected, answers);
        Assert.False(panel.IsAlive());
    }

    [Fact]
    public void TheCountOfNetsGrowsWhileThePlayerLooksAtIt()
    {
        Player.Fish = new PlayerFishRecord();
        Player.Fish.NetCastCharges.Refresh();
        Player.Fish.NetCastCharges.Consume(2);
        var count = XCommonTipsUi.Show(XCommonTipsUi.MoreNets, null).Object.Get<CommonTipsUi>()!.NetCountText;
        Pass(1);
        Assert.Equal("0/2", count.Value);
        Pass(900);
        Assert.Equal("1/2", count.Value);
    }
}
