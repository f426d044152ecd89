namespace Game.Staff;

/// <summary>The body of a moving character, invisible until <see cref="XBaseRole.CreateRole"/> adds a model.</summary>
public sealed class BaseRole : Component
{
    /// <summary>Parent of the character's model.</summary>
    public SceneObject ModelRoot { get; set; } = null!;

    /// <summary>
    /// Parent of <see cref="ModelRoot"/>. When the character jumps in sight of the player, this object glides to the new place, so that the
    /// player does not see the jump.
    /// </summary>
    public SceneObject Picture => ModelRoot.Parent!;
}
