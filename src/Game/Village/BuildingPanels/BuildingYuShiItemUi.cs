namespace Game.Village.BuildingPanels;

/// <summary>A row in the fish market's list: a fish and its price.</summary>
public sealed class BuildingYuShiItemUi : Component
{
    public Image Icon = null!;
    public Text NameText = null!;
    public Text InfoText = null!;
    public Text PriceText = null!;
}
