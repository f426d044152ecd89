namespace Game.Tests.Core;

/// <summary>Tests pop-up panels, the blocking of touches, and effects that end on their own.</summary>
public sealed class PanelServiceTests : StageTest
{
    const float EffectSeconds = 0.5f;

    static XDialog OpenDialog(string name)
    {
        var dialog = new SceneObject(name).Add<XDialog>();
        dialog.DialogName = name;
        return dialog;
    }

    static void RegisterEffect(string path) =>
        Resources.Register(path, () => new Template(root => root.Add<ParticleSystemTime>().Lifetime = EffectSeconds));

    [Fact]
    public void PanelBlocksTouchesWhileItPopsIn_ThenCountsAsOpen()
    {
        // an invisible overlay blocks touches while the panel pops in
        XUpdate.Pause(); // panels pop in even while the game is paused
        var dialog = OpenDialog("shop");
        Assert.True(XLoadingMgr.IsShowing);
        Frames(3);
        Assert.False(DialogManager.HasOpenDialog);

        // the panel has reached its size
        Seconds(0.3);
        Assert.False(XLoadingMgr.IsShowing);
        Assert.True(DialogManager.IsOpen("shop"));

        dialog.Object.Destroy();
        Frames();
        Assert.False(DialogManager.HasOpenDialog);
    }

    [Fact]
    public void PanelDestroyedWhileItPopsIn_BlocksNoTouchesAndNeverCountsAsOpen()
    {
        var dialog = OpenDialog("shop");
        Frames(3);
        dialog.Object.Destroy();
        Frames();
        Assert.False(XLoadingMgr.IsShowing); // the overlay that blocks touches is gone

        Seconds(1);
        Assert.False(DialogManager.HasOpenDialog);
    }

    [Fact]
    public void TouchesStayBlocked_UntilTheLastHandleIsClosed()
    {
        // two handles share an overlay, which blocks touches and survives a scene change
        Scenes.Register("next", () => { });
        var first = XLoadingUiAlpha.Show("first");
        var second = XLoadingUiAlpha.Show("second");
        first.Close();
        first.Close(); // must not close the second
        LoadScene("next");
        Assert.True(XLoadingMgr.IsShowing);
        Assert.NotNull(FindOverlay());

        // a handle released with "keep" no longer counts as showing, but still blocks touches
        XLoadingMgr.Release(second, keep: true);
        Assert.False(XLoadingMgr.IsShowing);
        Assert.NotNull(FindOverlay());

        second.Close();
        Assert.Null(FindOverlay());

        static SceneObject? FindOverlay() => Stage.Find(nameof(XLoadingUiAlpha));
    }

    [Fact]
    public void PooledEffects_AreReusedWhenTheyHaveEnded_TheOldestFirst()
    {
        RegisterEffect("test/splash");
        var first = GameUtils.SpawnPooledEffect("test/splash")!;
        var second = GameUtils.SpawnPooledEffect("test/splash")!;
        Assert.NotSame(first, second);

        // both have ended, and the older one is used again
        Seconds(2 * EffectSeconds);
        Assert.False(first.IsActive);
        var third = GameUtils.SpawnPooledEffect("test/splash")!;
        Assert.Same(first, third);
        Assert.True(third.IsActive);

        // a destroyed effect cannot be reused
        second.Destroy();
        var fourth = GameUtils.SpawnPooledEffect("test/splash")!;
        Assert.NotSame(second, fourth);
    }

    [Fact]
    public void EffectThatIsEndedEarly_RunsItsCallbackOnce()
    {
        var ends = 0;
        RegisterEffect("test/burst");
        var effect = GameUtils.SpawnEffect("test/burst", onDone: () => ends++);
        GameUtils.RecycleEffect(effect);
        Seconds(2 * EffectSeconds);
        Assert.False(effect.IsAlive());
        Assert.Equal(1, ends);
    }

    [Fact]
    public void EffectWithoutALifetimeOrTemplate_RunsItsCallbackAtOnce()
    {
        // an effect without a lifetime
        var ends = 0;
        Resources.Register("test/endless", () => new Template(_ => { }));
        var endless = GameUtils.SpawnEffect("test/endless", onDone: () => ends++);
        Assert.Equal(1, ends);

        // ending it does not run the callback again
        GameUtils.RecycleEffect(endless);
        Assert.Equal(1, ends);

        // an effect without a template
        var missing = GameUtils.SpawnEffect("test/nothing here", onDone: () => ends++);
        Assert.Null(missing);
        Assert.Equal(2, ends);
    }

    [Fact]
    public void SetGray_SkipsInactiveImages()
    {
        var button = new SceneObject("button");
        var inactiveIcon = new SceneObject("icon", button, active: false).Add<Image>();
        var background = button.Add<Image>();
        UiGray.SetGray(button);
        Assert.True(background.IsGrey);
        Assert.False(inactiveIcon.IsGrey);
    }
}
