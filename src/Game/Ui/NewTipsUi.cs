namespace Game.Ui;

/// <summary>Widgets of a toast message.</summary>
public sealed class NewTipsUi : Component
{
    public Text MessageText = null!;

    /// <summary>The same text in a darker colour, as the shadow of <see cref="MessageText"/>.</summary>
    public Text MessageTextCopy = null!;
    public SceneObject Box = null!;
    public FadeGroup FadeGroup = null!;
}
