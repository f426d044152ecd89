namespace Game.SeaEvents.Popups;

/// <summary>Widgets of the panel that tells a short story and offers two answers.</summary>
public sealed class GameEventUi : Component
{
    public Text NameText = null!;
    public Image Portrait = null!;

    // The story and its two answers.
    public SceneObject ChoicePage = null!;
    public Text EventText = null!;
    public Button OptionAButton = null!;
    public Text OptionAText = null!;
    public Button OptionBButton = null!;
    public Text OptionBText = null!;
    public Button CloseButton = null!;

    // The result of the chosen answer.
    public SceneObject ResultPage = null!;
    public Text DescText = null!;
    public Button ConfirmButton = null!;
}
