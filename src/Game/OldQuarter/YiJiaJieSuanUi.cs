namespace Game.OldQuarter;

/// <summary>Widgets of the panel that reveals which fish the player has really bought.</summary>
public sealed class YiJiaJieSuanUi : Component
{
    public Button CloseButton = null!;
    public Button ConfirmButton = null!;
    public SceneObject Stamp = null!;
    public Text NameText = null!;

    /// <summary>Parent of the stars that rate the fish.</summary>
    public SceneObject StarRow = null!;
}
