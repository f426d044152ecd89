namespace Game.Events2023;

/// <summary>The door to the orders of the spring festival.</summary>
public sealed class MainRabbitUi : Component
{
    public SceneObject Root = null!;
    public SceneObject RedDot = null!;
    public Button Button = null!;

    /// <summary>A text with a picture as its first child, which rises and fades.</summary>
    public SceneObject GainTemplate = null!;
}
