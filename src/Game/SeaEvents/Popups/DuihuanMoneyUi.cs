namespace Game.SeaEvents.Popups;

/// <summary>Widgets of the panel that shows a gift of money.</summary>
public sealed class DuihuanMoneyUi : Component
{
    public Text MoneyText = null!;
    public Button OkButton = null!;
    public Image KindImage = null!;

    /// <summary>Title sprites, indexed by <see cref="MoneyGift"/>.</summary>
    public Sprite[] KindSprites = [];
}
