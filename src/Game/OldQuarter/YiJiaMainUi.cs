namespace Game.OldQuarter;

/// <summary>The parts of the HUD for haggling over a fish.</summary>
public sealed class YiJiaMainUi : Component
{
    public Button StartButton = null!;

    /// <summary>Hidden until the player starts haggling.</summary>
    public SceneObject[] BargainParts = [];

    /// <summary>Tells the seller about the flaw that the player has tapped.</summary>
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

    /// <summary>Labels of the chart: the first price, and the price after each flaw. Each appears together with its dot.</summary>
    public Text[] PriceStepTexts = [];
    public Text FlawsLeftText = null!;

    // The two amounts of play money, which all games of the old quarter share.
    public Text Counter1Text = null!;
    public Text Counter2Text = null!;
}
