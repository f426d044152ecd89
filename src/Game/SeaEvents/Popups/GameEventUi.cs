namespace Game.SeaEvents.Popups;

/// <summary>A small story with two ways to go on.</summary>
public sealed class GameEventUi : Component
{
    public Text NameText = null!;
    public Image Portrait = null!;

    public SceneObject ChoicePage = null!;
    public Text EventText = null!;
    public Button OptionAButton = null!;
    public Text OptionAText = null!;
    public Button OptionBButton = null!;
    public Text OptionBText = null!;
    public Button CloseButton = null!;

    public SceneObject ResultPage = null!;
    public Text DescText = null!;
    public Button ConfirmButton = null!;
}
