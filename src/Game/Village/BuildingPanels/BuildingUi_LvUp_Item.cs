namespace Game.Village.BuildingPanels;

/// <summary>What the next level brings.</summary>
public sealed class BuildingUi_LvUp_Item : Component
{
    public Image Icon = null!;
    public Text GainText = null!;
}
