namespace Game.Progress.Tasks;

/// <summary>Widgets of the task panel, which shows the current main task.</summary>
public sealed class TaskRewardUi : Component
{
    public Text DescText = null!;
    public Image ProgressFill = null!;
    public Text ProgressText = null!;
    public Button GoButton = null!;
    public Button CloseButton = null!;
    public Button ClaimButton = null!;
    public SceneObject ClaimEffect = null!;
    public SceneObject RewardParent = null!;

    /// <summary>Template of one reward, with a <see cref="RewardItemUi"/>.</summary>
    public SceneObject MoneyRewardTemplate = null!;
}
