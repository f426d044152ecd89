namespace Game.SeaEvents.Finds;

/// <summary>Widgets of one treasure in the panel that presents the treasures of a giant, a huge sea creature.</summary>
public sealed class LaJiJiesuanItem : Component
{
    /// <summary>Everything visible of the treasure. When the treasure jumps to its slot, the card glides after it.</summary>
    public SceneObject Card = null!;
    public Image Icon = null!;
    public Text NameText = null!;

    // Sprites for FrameA and FrameB, indexed by quality, lowest first.
    public Sprite[] QualityFramesA = [];
    public Sprite[] QualityFramesB = [];
    public Image FrameA = null!;
    public Image FrameB = null!;
}
