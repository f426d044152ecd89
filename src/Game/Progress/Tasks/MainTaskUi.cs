namespace Game.Progress.Tasks;

/// <summary>The current task on the HUD.</summary>
public sealed class MainTaskUi : Component
{
    public Button BarButton = null!;
    public Button SecondButton = null!;
    public Text DescText = null!;
    public Text ProgressText = null!;
    public Image ProgressFill = null!;
    public SceneObject ProgressGroup = null!;
    public SceneObject ProgressEffect = null!;
    public SceneObject ClaimableMark = null!;
    public SceneObject RedDot = null!;

    /// <summary>Calls for a while when the moment for the task has come.</summary>
    public SceneObject CallMark = null!;
}
