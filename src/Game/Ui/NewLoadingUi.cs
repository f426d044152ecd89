namespace Game.Ui;

/// <summary>Widgets of the loading screen at the start of the game.</summary>
public sealed class NewLoadingUi : Component
{
    public Image Fill = null!;
    public Text ValueText = null!;
    public Button AgeTipsButton = null!; // 适龄提示, the recommended age of the players
    public Button AgeTipsCloseButton = null!;
    public Text AgeTipsText = null!;
    public SceneObject AgeTipsPanel = null!;

    /// <summary>An invisible button for the <see cref="BackupGesture"/>.</summary>
    public Button UploadButton = null!;
    public Text StateText = null!;
}
