namespace Game.Trips.Fishing;

/// <summary>A piece of the catch in the settlement.</summary>
public sealed class GetFishJiesuanItem : Component
{
    public SceneObject QualityBadge = null!;

    /// <summary>The back of the card, as long as nobody knows what it is.</summary>
    public Image CardImage = null!;

    /// <summary>Shows it alive, until it goes to its place.</summary>
    public XIPoint StandWindow = null!;
    public Text NameText = null!;
    public SceneObject RevealEffect = null!;
    public SceneObject Highlight = null!;
    public SceneObject UnplacedFrame = null!;
    public SceneObject PlacedFrame = null!;
    public Image FishIcon = null!;
    public Image QualityImageC = null!;
    public Text SlotNameText = null!;
    public Text WeightText = null!;

    /// <summary>By quality.</summary>
    public Sprite[] QualitySpritesA = [];
    public Sprite[] QualitySpritesB = [];
    public Sprite[] QualitySpritesC = [];
    public Image QualityImageA = null!;
    public Image QualityImageA2 = null!;
    public Image QualityImageB = null!;
    public Animator Animator = null!;
}
