namespace Game.Progress.Tutorial;

/// <summary>Widgets of a panel with a pointing hand.</summary>
public sealed class NewHandPointUi : Component
{
    public SceneObject PointA = null!;
    public SceneObject PointB = null!;
    public Button Button = null!;
    public Text Label = null!;
}
