using Game.Ui.Main;
using Testing;

namespace Game.Tests.Progress;

/// <summary>Plays the real tutorial from the first scene on, as somebody who only does what it asks for.</summary>
public sealed class NewcomerTests : SaveTest
{
    const int Longest = 20 * 60;

    readonly List<string> errors = [];

    public NewcomerTests() => Log.Written += KeepErrors;

    public override void Dispose()
    {
        Log.Written -= KeepErrors;
        base.Dispose();
    }

    /// <summary>Who quits again and again, in the middle of whatever happens, gets there too.</summary>
    [Theory, InlineData(Longest), InlineData(17), InlineData(25)]
    public void WhoFollowsTheTutorialHasAVillageAtWork(int secondsOfPlay)
    {
        StartGame();
        var sitting = 0.0;
        for (var left = (double)Longest; XGuide.Instance.CurrentStepId > 0; left -= 0.1)
        {
            Assert.True(left > 0, $"stuck in step {XGuide.Instance.CurrentStepId} with {Player.Profile?.Exp}斤");
            DoAsTold();
            Testing.Player.Wait(0.1);
            if ((sitting += 0.1) < secondsOfPlay) continue;
            sitting = 0;
            Stage.Quit();
            Restart();
            StartGame();
        }

        Seconds(2);
        Assert.True(XUnLockFishUi.IsOpen || XMainGameNew.Instance.IsIdleInVillage());
        Assert.All(XGameConsts.GuideUnlockedFeatures, feature => Assert.True(FlagStore.Instance.IsSet(feature)));
        Assert.All(Player.Buildings.Values, building => Assert.Equal(building.BuildingId == RabbitEventConsts.AquariumId, building.StateFlag != 0));
        Assert.Equal(2, Player.Employees.Values.Count(person => person.Deployed != 0));
        Assert.Contains(Player.Employees.Values, person => person.Level > 1);
        Assert.Empty(errors);
    }

    static void StartGame()
    {
        Scenes.Register("start", () => new SceneObject("XMain").Add<XMain>());
        Scenes.Load("start");
        Seconds(3);
    }

    static void DoAsTold()
    {
        if (Stage.Find<NewHandTalkUi>() is { } talk) Testing.Player.Tap(talk.TapButton);
        else if (Stage.Find<GuideUi>() is { } highlight && highlight.HoleRoot.IsActive) Testing.Player.TapAt(Testing.Player.PlaceOf(highlight.HoleRoot));
        else if (Stage.Find<GetWorkerUi>() is { CloseButton.Interactable: true } news) Testing.Player.Tap(news.CloseButton);
        else if (Stage.Find<BuildingUiBaseCommom>() is { } building && !XLoadingMgr.IsShowing) Testing.Player.Tap(building.CloseButton);
    }

    void KeepErrors(LogEntry entry)
    {
        if (entry.Kind > LogKind.Warning) errors.Add(entry.Message + entry.Stack);
    }
}
