namespace Game.Progress.Tutorial;

/// <summary>The box in which somebody talks to the player.</summary>
public sealed class NewHandTalkUi : Component
{
    public SceneObject Place = null!;
    public Image Portrait = null!;
    public Text NameText = null!;
    public Text LineText = null!;

    /// <summary>Covers the screen: nothing else can be tapped while somebody talks.</summary>
    public Button TapButton = null!;
    [Unreached] public Animator Animator = null!;
}
