namespace Game.SeaEvents.Giant;

/// <summary>A giant that was landed.</summary>
public sealed class SuperBigItemUi : Component
{
    public Button Button = null!;
    public Image Icon = null!;
    public Text NameText = null!;
    public new Image Frame = null!;
    public Image Back = null!;

    /// <summary>By quality.</summary>
    public Sprite[] FrameSprites = [];
    public Sprite[] BackSprites = [];
}
