namespace Game.SeaEvents.Giant;

/// <summary>Widgets of one card in the list of caught giants, huge sea creatures.</summary>
public sealed class SuperBigItemUi : Component
{
    public Button Button = null!;
    public Image Icon = null!;
    public Text NameText = null!;
    public new Image Frame = null!;
    public Image Back = null!;

    // The sprites of Frame and Back for each quality of a giant, from the lowest.
    public Sprite[] FrameSprites = [];
    public Sprite[] BackSprites = [];
}
