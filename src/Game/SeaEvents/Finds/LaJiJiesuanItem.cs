namespace Game.SeaEvents.Finds;

/// <summary>Widgets of one treasure in the panel that presents the treasures of a giant, a huge sea creature.</summary>
public sealed class LaJiJiesuanItem : Component
{
    /// <summary>Everything that is seen of the treasure. It follows when the treasure jumps to its slot.</summary>
    public SceneObject Card = null!;
    public Image Icon = null!;
    public Text NameText = null!;

    // The sprites of FrameA and FrameB for each quality, from the lowest.
    public Sprite[] QualityFramesA = [];
    public Sprite[] QualityFramesB = [];
    public Image FrameA = null!;
    public Image FrameB = null!;
}
