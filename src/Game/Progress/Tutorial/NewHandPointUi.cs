namespace Game.Progress.Tutorial;

/// <summary>A hand that says: here.</summary>
public sealed class NewHandPointUi : Component
{
    public SceneObject PointA = null!;
    public SceneObject PointB = null!;
    public Button Button = null!;
    public Text Label = null!;
}
