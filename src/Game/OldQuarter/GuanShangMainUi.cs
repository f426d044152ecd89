namespace Game.OldQuarter;

/// <summary>Widgets of the fish viewer's HUD.</summary>
public sealed class GuanShangMainUi : Component
{
    public Text NameText = null!;

    /// <summary>Parent of the stars that rate the fish.</summary>
    public SceneObject StarRow = null!;
    public Button BackButton = null!;

    /// <summary>Shown only during the close-up.</summary>
    public Button CloseUpCloseButton = null!;

    /// <summary>Hidden during the close-up.</summary>
    public SceneObject[] TankParts = [];

    // The two amounts of play money, which all games of the old quarter share.
    public Text Counter1Text = null!;
    public Text Counter2Text = null!;
}
