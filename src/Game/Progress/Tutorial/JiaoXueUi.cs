namespace Game.Progress.Tutorial;

/// <summary>Pages that show how a trip is played.</summary>
public sealed class JiaoXueUi : Component
{
    public SceneObject Page0 = null!;
    public SceneObject Page1 = null!;
    public SceneObject Page2 = null!;
    public SceneObject Page3 = null!;
    public SceneObject Page4 = null!;
}
