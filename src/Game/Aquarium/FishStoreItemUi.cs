namespace Game.Aquarium;

/// <summary>A place in the store.</summary>
public sealed class FishStoreItemUi : Component
{
    public Button CellButton = null!;
    public Image FrameImage = null!;
    public Image BackImage = null!;

    /// <summary>By quality.</summary>
    public Sprite[] FrameSprites = [];
    public Sprite[] BackSprites = [];

    public Image FishImage = null!;
    public Text NameText = null!;
    public Text LevelText = null!;
    public Text IncomeText = null!;
    public SceneObject OnShowMark = null!;
    public SceneObject RedDot = null!;
    public SceneObject EmptyGroup = null!;
    public SceneObject FreePlace = null!;

    /// <summary>Not the player's yet.</summary>
    public SceneObject LockedPlace = null!;
    public SceneObject ExpandGroup = null!;
    public Button ExpandButton = null!;
}
