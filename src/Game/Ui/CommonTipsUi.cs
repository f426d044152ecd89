namespace Game.Ui;

/// <summary>
/// Widgets of the confirmation dialog. Each kind of question has its own group with two buttons; the arrays are indexed by kind.
/// </summary>
public sealed class CommonTipsUi : Component
{
    public SceneObject[] Groups = [];
    public Button[] OkButtons = [];
    public Button[] CancelButtons = [];

    public Text RareStorageText = null!;
    public Text NetCountText = null!;
}
