namespace Game.OldQuarter;

/// <summary>The child of two carp.</summary>
public sealed class HeChengJieSuanUi : Component
{
    public Button CloseButton = null!;
    public Button ConfirmButton = null!;

    /// <summary>Its children are the stars.</summary>
    public SceneObject StarRow = null!;
    public Text NameText = null!;
    public Text DescriptionText = null!;

    /// <summary>The model goes here.</summary>
    public SceneObject ModelAnchor = null!;
}
