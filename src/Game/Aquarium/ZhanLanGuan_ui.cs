namespace Game.Aquarium;

/// <summary>What lies over the aquarium.</summary>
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

    /// <summary>Both lie on the same centred sheet, over everything that slides.</summary>
    public SceneObject CoinTemplate = null!;
    public SceneObject CoinTarget = null!;

    /// <summary>Plays "enter" and "exit".</summary>
    public Animator Animator = null!;
}
