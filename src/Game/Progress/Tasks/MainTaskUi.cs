namespace Game.Progress.Tasks;

/// <summary>Widgets of the HUD's task bar, which shows the current main task.</summary>
public sealed class MainTaskUi : Component
{
    public Button BarButton = null!;
    public Button SecondButton = null!; // a small button on the bar that does the same as a tap on the bar
    public Text DescText = null!;
    public Text ProgressText = null!;
    public Image ProgressFill = null!;
    public SceneObject ProgressGroup = null!;
    public SceneObject ProgressEffect = null!;
    public SceneObject ClaimableMark = null!;
    public SceneObject RedDot = null!;

    /// <summary>A pointing hand, which appears for a few seconds when a task that had to wait can finally be done.</summary>
    public SceneObject PointingHand = null!;
}
