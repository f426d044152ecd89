namespace Game.Village.BuildingPanels;

/// <summary>An attribute of a building. Only the storage pool's rows have a bar.</summary>
public sealed class BuildingUi_Prop_Item : Component
{
    public Image Icon = null!;
    public Text NameText = null!;
    public Text ValueText = null!;
    public Text BonusText = null!;
    public Slider? Bar;
    public Text? ExtraText;
}
