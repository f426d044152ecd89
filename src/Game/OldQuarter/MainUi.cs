namespace Game.OldQuarter;

/// <summary>The board of signs in the old corner of the harbour. Each sign leads to a game.</summary>
public sealed class MainUi : Component
{
    public Button SaWangButton = null!;
    public Button ChouKengButton = null!;
    public Button HeChengButton = null!;
    public Button TreasureButton = null!;
    public Button ShangYuButton = null!;
    public Button PoolCleanButton = null!;
    public Button ShovelDirtButton = null!;
    public Button VillageButton = null!;
    public Button SettingsButton = null!;

    // For which age the game is made. The words come from the publisher.
    public Button AgeTipButton = null!;
    public SceneObject AgeTipPanel = null!;
    public Text AgeTipText = null!;
    public Button AgeTipCloseButton = null!;
}
