namespace Game.Ui;

/// <summary>A black cover over everything, which takes all taps.</summary>
[Unreached]
public static class XLoadingBlack
{
    public static SceneObject Show() => XLoadingUiAlpha.Create(backgroundAlpha: 1).Object;
}
