namespace Game.Tests.Start;

/// <summary>How fine the picture of the world is, by how fast it can be drawn.</summary>
public sealed class PictureSizeTests : SaveTest
{
    const string Key = "XSetResolution";

    public PictureSizeTests() => Scenes.Register(XGameConsts.VillageScene, () => new SceneObject("village"));

    public override void Dispose()
    {
        Screen.WorldPixels = int.MaxValue;
        base.Dispose();
        Content.GameContent.Register();
    }

    static XSetResolution EnterVillage(int remembered)
    {
        Preferences.SetInt(Key, remembered);
        XSetResolution.LoadSavedLevel(0);
        XMainGameNew.Instance.BackToVillage();
        Seconds(1);
        return XInstance.Get<XSetResolution>(Key);
    }

    [Theory]
    [InlineData(1.2)]
    [InlineData(7)]
    public void OneLongFrameSaysNothingAboutThePicture(double seconds)
    {
        var picture = EnterVillage(remembered: 0);
        Stage.Frame(seconds);
        Seconds(10);
        Assert.Equal(0, picture.CurrentLevel);
    }

    [Theory]
    [InlineData(1.0 / 30, 150, 1)]
    [InlineData(0.5, 20, 2)]
    public void ASlowComputerGetsACoarserPicture_AndAFastOneIsForgivenAtTheNextStart(double frame, int frames, int level)
    {
        var picture = EnterVillage(remembered: 0);
        for (var i = 0; i < frames; i++) Stage.Frame(frame);
        Assert.Equal(level, picture.CurrentLevel);
        Assert.Equal(level, Preferences.GetInt(Key));

        Restart();
        Assert.Equal(level - 1, EnterVillage(level).CurrentLevel);
        Seconds(5);
        Assert.Equal(level - 1, Preferences.GetInt(Key));
    }
}
