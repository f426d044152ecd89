namespace Game.Tests.Start;

/// <summary>Tests that slow computers draw the world at a lower resolution. Level 0 is the finest, 2 the coarsest.</summary>
public sealed class ResolutionTests : SaveTest
{
    const string LevelKey = "XSetResolution";

    public ResolutionTests() => Scenes.Register(XGameConsts.VillageScene, () => new SceneObject("village"));

    public override void Dispose()
    {
        Screen.MaxWorldWidth = int.MaxValue;
        base.Dispose();
        Content.GameContent.Register(); // restores the real village
    }

    /// <summary>Starts the game with the level that an earlier run has saved, and opens an empty village.</summary>
    static XSetResolution StartInVillage(int savedLevel)
    {
        Preferences.SetInt(LevelKey, savedLevel);
        XSetResolution.LoadSavedLevel(firstLevel: 0);
        XMainGameNew.Instance.BackToVillage();
        Seconds(1);
        return XInstance.Get<XSetResolution>(LevelKey);
    }

    [Theory]
    [InlineData(1.2)]
    [InlineData(7)] // longer than the 4 seconds over which the frame rate is averaged
    public void SingleLongFrame_DoesNotLowerTheResolution(double frameSeconds)
    {
        var resolution = StartInVillage(savedLevel: 0);
        Stage.Frame(frameSeconds);
        Seconds(10);
        Assert.Equal(0, resolution.CurrentLevel);
    }

    [Theory]
    [InlineData(1.0 / 30, 150, 1)] // 30 frames per second, for 5 seconds
    [InlineData(0.5, 20, 2)] // 2 frames per second, for 10 seconds
    public void LowFrameRateLowersTheResolution_AndTheNextStartTriesAFinerLevel(double frameSeconds, int frames, int level)
    {
        // the level rises while the frames are slow, and is saved
        var resolution = StartInVillage(savedLevel: 0);
        for (var i = 0; i < frames; i++) Stage.Frame(frameSeconds);
        Assert.Equal(level, resolution.CurrentLevel);
        Assert.Equal(level, Preferences.GetInt(LevelKey));

        // the finer level is saved once it has proved fast enough
        Restart();
        resolution = StartInVillage(savedLevel: level);
        Assert.Equal(level - 1, resolution.CurrentLevel);
        Seconds(5);
        Assert.Equal(level - 1, Preferences.GetInt(LevelKey));
    }
}
