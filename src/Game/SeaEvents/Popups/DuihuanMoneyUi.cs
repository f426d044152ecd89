namespace Game.SeaEvents.Popups;

/// <summary>Money as a present, for a code or a rating.</summary>
public sealed class DuihuanMoneyUi : Component
{
    public Text MoneyText = null!;
    public Button OkButton = null!;
    public Image KindImage = null!;

    /// <summary>For a code, and for a rating.</summary>
    public Sprite[] KindSprites = [];
}
