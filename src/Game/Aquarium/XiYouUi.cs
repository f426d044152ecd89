namespace Game.Aquarium;

/// <summary>A rare fish on a card.</summary>
public sealed class XiYouUi : Component
{
    /// <summary>Grows.</summary>
    public SceneObject PopRoot = null!;

    /// <summary>Lies over the fish until it is revealed.</summary>
    public Image CoverImage = null!;
    public SceneObject Effect = null!;

    public SceneObject RevealGroup = null!;
    public Image IconImage = null!;
    public Text NameText = null!;
    public Text DescText = null!;
    public Button CloseButton = null!;
}
