namespace Game.OldQuarter;

/// <summary>Widgets of an entry on the results screen after catching by hand: one kind of fish and how many of them.</summary>
public sealed class ChouKengJIesuanItem : Component
{
    public Image Icon = null!;
    public Text NameText = null!;
    public Text CountText = null!;

    // Only for a rare fish. CardImage covers it while RevealEffect plays; then the fish appears with the Highlight.
    public SceneObject QualityBadge = null!;
    public Image CardImage = null!;
    public SceneObject RevealEffect = null!;
    public SceneObject Highlight = null!;

    /// <summary>Check mark that appears when the entry has reached its slot.</summary>
    public Image DoneImage = null!;
}
