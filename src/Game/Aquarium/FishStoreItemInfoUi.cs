namespace Game.Aquarium;

/// <summary>What can be done with a fish of the store: in the village, and at a display stand.</summary>
public sealed class FishStoreItemInfoUi : Component
{
    /// <summary>Card and pointers are placed in it; it is centred on the screen.</summary>
    public SceneObject CardContainer = null!;
    public Rect TopPointer = null!;
    public Rect BottomPointer = null!;

    public Rect StorageLayout = null!;
    public Text NameText = null!;
    public Text DescText = null!;
    public Text IncomeText = null!;
    public Text PriceText = null!;
    public Button GoButton = null!;
    public Button SellButton = null!;
    public Button HideButton = null!;

    public Rect StandLayout = null!;
    public Text StandIncomeText = null!;
    public Text StandPriceText = null!;
    public Button MoveHereButton = null!;
    public Button DisplayButton = null!;
    public Button StandSellButton = null!;
    public Button StandHideButton = null!;
}
