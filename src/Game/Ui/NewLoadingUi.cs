namespace Game.Ui;

/// <summary>The parts of the screen that covers the start of the game.</summary>
public sealed class NewLoadingUi : Component
{
    public Image Fill = null!;
    public Text ValueText = null!;
    public Button AgeTipsButton = null!;
    public Button AgeTipsCloseButton = null!;
    public Text AgeTipsText = null!;
    public SceneObject AgeTipsPanel = null!;

    /// <summary>Cannot be seen.</summary>
    public Button UploadButton = null!;
    public Text StateText = null!;
}
