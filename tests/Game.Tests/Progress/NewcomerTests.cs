using Testing;

namespace Game.Tests.Progress;

/// <summary>Plays the real tutorial from the first scene on, as somebody who only does what it asks for.</summary>
public sealed class NewcomerTests : SaveTest
{
    const double LongestMinutes = 15;

    readonly List<string> errors = [];

    public NewcomerTests() => Log.Written += KeepErrors;

    public override void Dispose()
    {
        Log.Written -= KeepErrors;
        base.Dispose();
    }

    /// <summary>Who always quits when something new begins, starts again before the button that should close the last panel.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void WhoFollowsTheTutorialHasAVillageAtWork(bool quitsAtEveryStep)
    {
        StartGame();
        var step = XGuide.Instance.CurrentStepId;
        for (var left = LongestMinutes * 60; XGuide.Instance.CurrentStepId > 0; left -= 0.1)
        {
            Assert.True(left > 0, $"stuck in step {XGuide.Instance.CurrentStepId} with {Player.Profile?.Exp}斤");
            DoAsTold();
            Testing.Player.Wait(0.1);
            if (!quitsAtEveryStep || XGuide.Instance.CurrentStepId == step) continue;
            step = XGuide.Instance.CurrentStepId;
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
    }

    void KeepErrors(LogEntry entry)
    {
        if (entry.Kind > LogKind.Warning) errors.Add(entry.Message + entry.Stack);
    }
}
