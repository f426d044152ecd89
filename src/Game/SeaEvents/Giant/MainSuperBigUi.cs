namespace Game.SeaEvents.Giant;

/// <summary>The parts of the HUD while a giant is being caught.</summary>
public sealed class MainSuperBigUi : MainUiComp
{
    public Button PondButton = null!;
    public SceneObject PondRedDot = null!;
    public SceneObject PondArrow = null!;

    /// <summary>Hangs over the giant.</summary>
    public SceneObject ProgressGroup = null!;
    public Slider ProgressBar = null!;
    public Text ProgressText = null!;

    /// <summary>Stands over the sea while the giant sinks.</summary>
    public FadeGroup Farewell = null!;
    public Text FarewellNameText = null!;
    public Text FarewellText = null!;

    public Button BoostButton = null!;
    public SceneObject BoostGroup = null!;
    public Image BoostFill = null!;
    public Text BoostTimeText = null!;
}
