namespace Game.Village;

/// <summary>Places on a model where the game puts other objects, such as fish or a speech bubble.</summary>
public sealed class HangPoints : Component
{
    /// <summary>The places. What each one is for depends on the model.</summary>
    public SceneObject[] Points { get; set; } = [];
}
