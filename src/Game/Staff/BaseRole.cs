namespace Game.Staff;

/// <summary>What the template of a moving character offers.</summary>
public sealed class BaseRole : Component
{
    /// <summary>Carries the character's model.</summary>
    public SceneObject ModelRoot { get; set; } = null!;
}
