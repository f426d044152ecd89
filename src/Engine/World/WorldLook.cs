using System.Numerics;

namespace Engine;

/// <summary>Base class of what is seen of an object in the world: its <see cref="MeshView"/> and its <see cref="FlatMark"/>.</summary>
public abstract class WorldLook : Component
{
    /// <summary>Factor for the drawn size. Unlike the scale of the object, it does not change where the player can tap it.</summary>
    [field: NotCopied] // a copy of an object that still grows would stay small
    public float DrawnSize { get; set; } = 1;

    /// <summary>The first part of a thing that grows or shrinks. Its other parts are drawn nearer to this one meanwhile.</summary>
    [field: NotCopied]
    internal SceneObject? FirstPart { get; set; }

    /// <summary>Where the middle of the object is drawn, in world coordinates.</summary>
    internal Vector3 DrawnPosition =>
        DrawnSize == 1 || FirstPart == null ? Object.Position : Vector3.Lerp(FirstPart.Position, Object.Position, DrawnSize);
}
