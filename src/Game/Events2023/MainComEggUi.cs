namespace Game.Events2023;

/// <summary>The door to an event.</summary>
public class MainComEggUi : Component
{
    public SceneObject Root = null!;
    public SceneObject RedDot = null!;
    public Button Button = null!;
}
