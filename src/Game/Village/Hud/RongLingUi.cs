namespace Game.Village.Hud;

/// <summary>The parts of the bar that shows how full a building is.</summary>
public sealed class RongLingUi : Component
{
    public SceneObject Anchor = null!;

    // Which of these are shown depends on the kind of text that XRongLingUi.SetValue is asked for.
    public SceneObject ModeZeroGroup = null!;
    public SceneObject RemainingGroup = null!;
    public SceneObject StyleOneGroup = null!;

    public Image Fill = null!;
    public Text ValueText = null!;
}
