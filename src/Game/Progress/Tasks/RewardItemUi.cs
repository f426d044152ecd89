namespace Game.Progress.Tasks;

/// <summary>Widgets of one reward on the task panel.</summary>
public sealed class RewardItemUi : Component
{
    public Text AmountText = null!;
}
