namespace Game.Aquarium;

/// <summary>Widgets of the card with details of one fish, in the store where the player keeps rare fish.</summary>
public sealed class FishStoreItemInfoUi : Component
{
    /// <summary>Parent of the layouts and pointers, centred on the screen.</summary>
    public SceneObject CardContainer = null!;

    // Arrows at the top and bottom of the card. Only the one that points at the fish is shown.
    public Rect TopPointer = null!;
    public Rect BottomPointer = null!;

    // Layout while the player browses the store.
    public Rect StorageLayout = null!;
    public Text NameText = null!;
    public Text DescText = null!;
    public Text IncomeText = null!;
    public Text PriceText = null!;
    public Button GoButton = null!; // closes the store, so that the player can choose a display stand
    public Button SellButton = null!;
    public Button HideButton = null!;

    // Layout while the player chooses a fish for a display stand.
    public Rect StandLayout = null!;
    public Text StandIncomeText = null!;
    public Text StandPriceText = null!;
    public Button MoveHereButton = null!;
    public Button DisplayButton = null!;
    public Button StandSellButton = null!;
    public Button StandHideButton = null!;
}
