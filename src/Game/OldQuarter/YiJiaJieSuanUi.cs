namespace Game.OldQuarter;

/// <summary>What was really bought.</summary>
public sealed class YiJiaJieSuanUi : Component
{
    public Button CloseButton = null!;
    public Button ConfirmButton = null!;
    public SceneObject Stamp = null!;
    public Text NameText = null!;

    /// <summary>Its children are the stars.</summary>
    public SceneObject StarRow = null!;
}
