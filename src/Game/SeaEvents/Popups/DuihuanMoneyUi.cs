namespace Game.SeaEvents.Popups;

/// <summary>The parts of the panel that shows a gift of money.</summary>
public sealed class DuihuanMoneyUi : Component
{
    public Text MoneyText = null!;
    public Button OkButton = null!;
    public Image KindImage = null!;

    /// <summary>The title for each <see cref="MoneyGift"/>.</summary>
    public Sprite[] KindSprites = [];
}
