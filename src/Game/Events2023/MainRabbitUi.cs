namespace Game.Events2023;

/// <summary>The door to the orders of the spring festival.</summary>
public sealed class MainRabbitUi : MainComEggUi
{
    /// <summary>A text with a picture as its first child, which rises and fades.</summary>
    public SceneObject GainTemplate = null!;
}
