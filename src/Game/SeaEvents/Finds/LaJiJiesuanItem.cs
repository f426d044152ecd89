namespace Game.SeaEvents.Finds;

/// <summary>A treasure among others.</summary>
public sealed class LaJiJiesuanItem : Component
{
    public Image Icon = null!;
    public Text NameText = null!;

    /// <summary>By quality.</summary>
    public Sprite[] QualityFramesA = [];
    public Sprite[] QualityFramesB = [];
    public Image FrameA = null!;
    public Image FrameB = null!;
}
