namespace Game.Aquarium;

/// <summary>What the display stand offers, on which panels show a catch.</summary>
public sealed class ZhanShiComp : Component
{
    /// <summary>Carries the model.</summary>
    public SceneObject ModelHolder { get; set; } = null!;

    /// <summary>Turns with the finger.</summary>
    public SceneObject TurnPivot { get; set; } = null!;
    public Animator Animator { get; set; } = null!;

    /// <summary>Shown until there is a model.</summary>
    public SceneObject Placeholder { get; set; } = null!;
}
