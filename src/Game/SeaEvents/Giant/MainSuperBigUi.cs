namespace Game.SeaEvents.Giant;

/// <summary>Widgets of the HUD while the fishers feed a giant, a huge sea creature, to catch it.</summary>
public sealed class MainSuperBigUi : MainUiComp
{
    // The button that opens the panel of the fish pond, with its badges.
    public Button PondButton = null!;
    public SceneObject PondRedDot = null!;
    public SceneObject PondArrow = null!;

    // A bar above the giant that shows how much it has eaten.
    public SceneObject ProgressGroup = null!;
    public Image GiantIcon = null!;
    public Slider ProgressBar = null!;
    public Text ProgressText = null!;

    // The giant's name and farewell, shown while it leaves.
    public FadeGroup Farewell = null!;
    public Text FarewellNameText = null!;
    public Text FarewellText = null!;

    // The boost for a larger catch: a button that offers it, and the remaining time while it is active.
    public Button BoostButton = null!;
    public SceneObject BoostGroup = null!;
    public Image BoostFill = null!;
    public Text BoostTimeText = null!;
}
