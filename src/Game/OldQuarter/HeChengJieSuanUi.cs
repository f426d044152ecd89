namespace Game.OldQuarter;

/// <summary>Widgets of the panel that presents a newly bred carp.</summary>
public sealed class HeChengJieSuanUi : Component
{
    public Button CloseButton = null!;
    public Button ConfirmButton = null!;

    /// <summary>Parent of the stars that rate the fish.</summary>
    public SceneObject StarRow = null!;
    public Text NameText = null!;
    public Text DescriptionText = null!;

    /// <summary>Parent of the carp's model.</summary>
    public SceneObject ModelAnchor = null!;
}
