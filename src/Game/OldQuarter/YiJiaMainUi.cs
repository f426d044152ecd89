namespace Game.OldQuarter;

/// <summary>Widgets of the HUD of the haggling game.</summary>
public sealed class YiJiaMainUi : Component
{
    public Button StartButton = null!;

    /// <summary>Hidden until the player starts haggling.</summary>
    public SceneObject[] BargainParts = [];

    /// <summary>Points out the selected flaw to the seller.</summary>
    public Button ConfirmButton = null!;
    public Button DealButton = null!;
    public Button CloseButton = null!;

    /// <summary>Shown while there are flaws left to find.</summary>
    public SceneObject FindTip = null!;

    public SceneObject PlayerBubble = null!;
    public Text PlayerText = null!;
    public SceneObject SellerBubble = null!;
    public Text SellerText = null!;

    public Text PriceText = null!;
    public MyGraph Chart = null!;

    /// <summary>
    /// Labels of the price chart: the first price, and the price after each flaw. Each one appears together with its dot.
    /// </summary>
    public Text[] PriceStepTexts = [];
    public Text FlawsLeftText = null!;

    // The two play-money counters, which all games of the old quarter share.
    public Text Counter1Text = null!;
    public Text Counter2Text = null!;
}
