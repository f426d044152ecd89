namespace Game.Ui;

/// <summary>The parts of a toast.</summary>
public sealed class NewTipsUi : Component
{
    public Text MessageText = null!;

    /// <summary>The same letters below the others, as their shadow.</summary>
    public Text MessageTextCopy = null!;
    public SceneObject Box = null!;
    public FadeGroup FadeGroup = null!;
}
