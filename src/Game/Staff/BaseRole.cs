namespace Game.Staff;

/// <summary>The body of a moving character. It is invisible until <see cref="XBaseRole.CreateRole"/> adds a model.</summary>
public sealed class BaseRole : Component
{
    /// <summary>Parent of the character's model.</summary>
    public SceneObject ModelRoot { get; set; } = null!;

    /// <summary>
    /// Parent of <see cref="ModelRoot"/>. When the game puts the character somewhere else at once, only this object glides there.
    /// </summary>
    public SceneObject Picture => ModelRoot.Parent!;
}
