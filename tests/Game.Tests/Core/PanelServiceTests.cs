namespace Game.Tests.Core;

public sealed class PanelServiceTests : StageTest
{
    static XDialog Open(string name)
    {
        var dialog = new SceneObject(name).Add<XDialog>();
        dialog.DialogName = name;
        return dialog;
    }

    [Fact]
    public void APanelBlocksTouchesWhileItPopsIn_ThenCountsAsOpen()
    {
        XUpdate.Pause();
        var dialog = Open("shop");
        Assert.True(XLoadingMgr.IsShowing);
        Frames(3);
        Assert.False(DialogManager.HasOpenDialog);
        Seconds(0.3);
        Assert.False(XLoadingMgr.IsShowing);
        Assert.True(DialogManager.IsOpen("shop"));
        dialog.Object.Destroy();
        Frames();
        Assert.False(DialogManager.HasOpenDialog);
    }

    [Fact]
    public void APanelDestroyedTooEarlyLeavesNothingBlocked()
    {
        var dialog = Open("shop");
        Frames(3);
        dialog.Object.Destroy();
        Frames();
        Assert.False(XLoadingMgr.IsShowing);
        Seconds(1);
        Assert.False(DialogManager.HasOpenDialog);
    }

    [Fact]
    public void TouchesStayBlockedUntilTheLastReasonIsGone_AlsoAcrossScenes()
    {
        Scenes.Register("next", () => { });
        var first = XLoadingUiAlpha.Show("first");
        var second = XLoadingUiAlpha.Show("second");
        first.Close();
        first.Close();
        LoadScene("next");
        Assert.True(XLoadingMgr.IsShowing);
        Assert.NotNull(Stage.Find(nameof(XLoadingUiAlpha)));
        XLoadingMgr.Release(second, keep: true);
        Assert.False(XLoadingMgr.IsShowing);
        Assert.NotNull(Stage.Find(nameof(XLoadingUiAlpha)));
        second.Close();
        Assert.Null(Stage.Find(nameof(XLoadingUiAlpha)));
    }

    [Fact]
    public void PooledEffectsAreUsedAgain_TheOldestFirst()
    {
        Resources.Register("test/splash", () => new Template(root => root.Add<ParticleSystemTime>().Lifetime = 0.5f));
        var first = GameUtils.SpawnPooledEffect("test/splash")!;
        var second = GameUtils.SpawnPooledEffect("test/splash")!;
        Assert.NotSame(first, second);
        Seconds(1);
        Assert.False(first.IsActive);
        Assert.Same(first, GameUtils.SpawnPooledEffect("test/splash"));
        Assert.True(first.IsActive);
        second.Destroy();
        Assert.NotSame(second, GameUtils.SpawnPooledEffect("test/splash"));
    }

    [Fact]
    public void AnEffectEndsOnce()
    {
        var ends = 0;
        Resources.Register("test/burst", () => new Template(root => root.Add<ParticleSystemTime>().Lifetime = 0.5f));
        var effect = GameUtils.SpawnEffect("test/burst", onDone: () => ends++);
        GameUtils.RecycleEffect(effect);
        Seconds(1);
        Assert.False(effect.IsAlive());
        Assert.Equal(1, ends);
    }

    [Fact]
    public void NobodyWaitsForAnEffectThatHasNoEndOrIsNotThere()
    {
        var ends = 0;
        Resources.Register("test/endless", () => new Template(_ => { }));
        var endless = GameUtils.SpawnEffect("test/endless", onDone: () => ends++);
        Assert.Equal(1, ends);
        GameUtils.RecycleEffect(endless);
        Assert.Equal(1, ends);
        Assert.Null(GameUtils.SpawnEffect("test/nothing here", onDone: () => ends++));
        Assert.Equal(2, ends);
    }

    [Fact]
    public void GreyPassesOverHiddenPictures()
    {
        var button = new SceneObject("button");
        var icon = new SceneObject("icon", button, active: false).Add<Image>();
        var face = button.Add<Image>();
        UiGray.SetGray(button);
        Assert.True(face.IsGrey);
        Assert.False(icon.IsGrey);
    }
}
