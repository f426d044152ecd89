namespace Game.Village.BuildingPanels;

/// <summary>A row of a building's panel: an attribute and its value.</summary>
public sealed class BuildingUi_Prop_Item : Component
{
    public Image Icon = null!;
    public Text NameText = null!;
    public Text ValueText = null!;

    /// <summary>What the technology of the same name adds to the value.</summary>
    public Text BonusText = null!;

    // Only in the panel of the storage pool: how full it is.
    public Slider? Bar;
    public Text? ExtraText;
}
