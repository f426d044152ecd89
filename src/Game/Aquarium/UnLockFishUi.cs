namespace Game.Aquarium;

/// <summary>The first fish of its kind.</summary>
public sealed class UnLockFishUi : Component
{
    /// <summary>A drum roll; then the fish with its name and story.</summary>
    public SceneObject IntroGroup = null!;
    public SceneObject MainGroup = null!;

    public Text NameText = null!;
    public Text DescText = null!;
    public Text PriceText = null!;

    /// <summary>Stands where the fish will be.</summary>
    public Image IconImage = null!;
    public XIPoint StandWindow = null!;
    public Button CloseButton = null!;

    /// <summary>By quality.</summary>
    public Sprite[] QualitySprites = [];
    public Image QualityImage = null!;
}
