namespace Game.OldQuarter;

/// <summary>A kind of fish in the settlement after catching by hand.</summary>
public sealed class ChouKengJIesuanItem : Component
{
    public Image Icon = null!;
    public Text NameText = null!;
    public Text CountText = null!;

    // Something rare: it hides behind its card, then the card is gone and it shines.
    public SceneObject QualityBadge = null!;
    public Image CardImage = null!;
    public SceneObject RevealEffect = null!;
    public SceneObject Highlight = null!;

    /// <summary>It has its place.</summary>
    public Image DoneImage = null!;
}
