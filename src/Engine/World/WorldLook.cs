using System.Numerics;

namespace Engine;

/// <summary>
/// Base class of the components that make an object visible in the world: <see cref="MeshView"/> and <see cref="FlatMark"/>.
/// </summary>
public abstract class WorldLook : Component
{
    /// <summary>Factor for the drawn size. Unlike the scale of the object, it does not change where the player can tap it.</summary>
    [field: NotCopied] // a copy of an object that is still growing would stay small
    public float DrawnSize { get; set; } = 1;

    /// <summary>The first part of an object that is growing or shrinking. Meanwhile its other parts are drawn closer to this one.</summary>
    [field: NotCopied]
    internal SceneObject? FirstPart { get; set; }

    /// <summary>Where the middle of the object is drawn, in world coordinates.</summary>
    internal Vector3 DrawnPosition =>
        DrawnSize == 1 || FirstPart == null ? Object.Position : Vector3.Lerp(FirstPart.Position, Object.Position, DrawnSize);
}
