namespace Game.Aquarium;

/// <summary>Widgets of the panel that presents a rare fish from the old quarter.</summary>
public sealed class XiYouUi : Component
{
    /// <summary>The card, which grows when the panel opens.</summary>
    public SceneObject PopRoot = null!;

    /// <summary>Shown until <see cref="RevealGroup"/> with the fish takes its place.</summary>
    public Image CoverImage = null!;
    public SceneObject Effect = null!;

    public SceneObject RevealGroup = null!;
    public Image IconImage = null!;
    public Text NameText = null!;
    public Text DescText = null!;
    public Button CloseButton = null!;
}
