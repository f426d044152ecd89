namespace Game.Village.BuildingPanels;

/// <summary>A fish and its price.</summary>
public sealed class BuildingYuShiItemUi : Component
{
    public Image Icon = null!;
    public Text NameText = null!;
    public Text InfoText = null!;
    public Text PriceText = null!;
}
