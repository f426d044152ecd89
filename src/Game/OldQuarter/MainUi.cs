namespace Game.OldQuarter;

/// <summary>Widgets of the menu of the old quarter, from which the player starts small games.</summary>
public sealed class MainUi : Component
{
    // Each of these starts a game.
    public Button SaWangButton = null!; // casting four nets
    public Button ChouKengButton = null!; // draining a pond
    public Button HeChengButton = null!; // breeding carp
    public Button TreasureButton = null!; // haggling over a fish
    public Button ShangYuButton = null!; // fish viewer
    public Button PoolCleanButton = null!;
    public Button ShovelDirtButton = null!;

    public Button VillageButton = null!;
    public Button SettingsButton = null!;

    // The age rating of the game, a text from the publisher's platform.
    public Button AgeTipButton = null!;
    public SceneObject AgeTipPanel = null!;
    public Text AgeTipText = null!;
    public Button AgeTipCloseButton = null!;
}
