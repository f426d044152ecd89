namespace Game.Progress.Tasks;

/// <summary>One reward of a task.</summary>
public sealed class RewardItemUi : Component
{
    public Text AmountText = null!;
}
