namespace Game.Progress.Tutorial;

/// <summary>Widgets of the dialogue box.</summary>
public sealed class NewHandTalkUi : Component
{
    /// <summary>Parent of everything visible. It is moved to place the box at the top of the screen.</summary>
    public SceneObject BoxGroup = null!;

    public Image Portrait = null!;
    public Text NameText = null!;
    public Text LineText = null!;

    /// <summary>Covers the screen, so that nothing else can be tapped.</summary>
    public Button TapButton = null!;

    [Unreached] public Animator Animator = null!;
}
