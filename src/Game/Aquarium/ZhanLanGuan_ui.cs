namespace Game.Aquarium;

/// <summary>Widgets of the HUD in the aquarium.</summary>
public sealed class ZhanLanGuan_ui : Component
{
    public Text MoneyText = null!;
    public Button BackButton = null!;
    public Button ToRoom0Button = null!;
    public Button ToRoom1Button = null!;

    public Button RareStoreButton = null!;
    public SceneObject NewFishDot = null!;
    public Text NewFishCountText = null!;

    public Button PromotionButton = null!;
    public SceneObject PromotionIdle = null!;
    public SceneObject PromotionActive = null!;
    public Text PromotionTimeText = null!;

    public SceneObject CollectAllGroup = null!;
    public Button CollectAllButton = null!;
    public Text CollectAllAmountText = null!;
    public Text CollectAllTripleText = null!;

    // Copies of CoinTemplate fly to CoinTarget, the icon of the money counter. The parent of CoinTemplate is centred on the screen and does
    // not slide with the HUD.
    public SceneObject CoinTemplate = null!;
    public SceneObject CoinTarget = null!;

    /// <summary>Slides the HUD in with the clip "enter" and out with "exit".</summary>
    public Animator Animator = null!;
}
