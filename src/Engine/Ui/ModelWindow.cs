using System.Numerics;

namespace Engine;

/// <summary>
/// Shows 3D models in the interface, redrawn in each frame: everything on the layer <see cref="ModelLayer"/> around its object, usually
/// children of that object. Cameras do not show this layer.
/// </summary>
public sealed class ModelWindow : Graphic
{
    /// <summary>The <see cref="SceneObject.Layer"/> of models that only the interface shows.</summary>
    public const int ModelLayer = 5;

    /// <summary>Euler angles of the view. Models face +z, so a yaw of 180 shows their front.</summary>
    public Vector3 ViewAngle { get; set; } = new(10, 180, 0);

    /// <summary>The point at the centre of the picture, in local coordinates.</summary>
    public Vector3 Middle { get; set; }

    /// <summary>Height of the visible part, in local units.</summary>
    public float ViewHeight { get; set; } = 2;
}
