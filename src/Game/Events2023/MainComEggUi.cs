namespace Game.Events2023;

/// <summary>Widgets of a festival's button on the HUD.</summary>
public class MainComEggUi : Component
{
    public SceneObject Root = null!;
    public SceneObject RedDot = null!;
    public Button Button = null!;
}
