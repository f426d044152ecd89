namespace Game.OldQuarter;

/// <summary>The HUD of the bargain.</summary>
public sealed class YiJiaMainUi : Component
{
    public Button StartButton = null!;

    /// <summary>Hidden until the bargain begins.</summary>
    public SceneObject[] BargainParts = [];

    /// <summary>Points out the flaw that was found.</summary>
    public Button ConfirmButton = null!;
    public Button DealButton = null!;
    public Button CloseButton = null!;

    /// <summary>Shown while there are flaws to find.</summary>
    public SceneObject FindTip = null!;

    public SceneObject PlayerBubble = null!;
    public Text PlayerText = null!;
    public SceneObject SellerBubble = null!;
    public Text SellerText = null!;

    public Text PriceText = null!;
    public MyGraph Chart = null!;

    /// <summary>The price at first and after each flaw. All but the first are hidden.</summary>
    public Text[] PriceStepTexts = [];
    public Text FlawsLeftText = null!;
    public Text Counter1Text = null!;
    public Text Counter2Text = null!;
}
