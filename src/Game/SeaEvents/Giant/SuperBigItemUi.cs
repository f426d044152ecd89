namespace Game.SeaEvents.Giant;

/// <summary>Widgets of one card in the list of caught giants, huge sea creatures.</summary>
public sealed class SuperBigItemUi : Component
{
    public Button Button = null!;
    public Image Icon = null!;
    public Text NameText = null!;
    public new Image Frame = null!;
    public Image Back = null!;

    // Sprites for Frame and Back, indexed by the giant's quality, lowest first.
    public Sprite[] FrameSprites = [];
    public Sprite[] BackSprites = [];
}
