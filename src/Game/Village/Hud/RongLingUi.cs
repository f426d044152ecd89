namespace Game.Village.Hud;

/// <summary>Widgets of the bar that shows how full a building is.</summary>
public sealed class RongLingUi : Component
{
    public SceneObject Anchor = null!;

    // Which of these are shown depends on the kind of text requested from XRongLingUi.SetValue.
    public SceneObject ModeZeroGroup = null!;
    public SceneObject RemainingGroup = null!;
    public SceneObject StyleOneGroup = null!;

    public Image Fill = null!;
    public Text ValueText = null!;
}
