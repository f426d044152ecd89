namespace Game.Ui;

/// <summary>The parts of the confirm dialog: for each kind of question a group with two buttons.</summary>
public sealed class CommonTipsUi : Component
{
    public SceneObject[] Groups = [];
    public Button[] OkButtons = [];
    public Button[] CancelButtons = [];

    public Text RareStorageText = null!;
    public Text NetCountText = null!;
}
