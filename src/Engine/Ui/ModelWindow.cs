using System.Numerics;

namespace Engine;

/// <summary>
/// Shows living models in the interface. It looks at the place in the world where its object is, and sees what stands on
/// <see cref="ModelLayer"/> there; no camera does.
/// </summary>
public sealed class ModelWindow : Graphic
{
    /// <summary>The <see cref="SceneObject.Layer"/> of things that belong to the interface.</summary>
    public const int ModelLayer = 5;

    /// <summary>Euler angles of the look. Models face +z, so 180 shows their front.</summary>
    public Vector3 ViewAngle { get; set; } = new(10, 180, 0);

    /// <summary>The point in the middle of the picture, seen from the object.</summary>
    public Vector3 Middle { get; set; }

    /// <summary>Visible height in the units of the models.</summary>
    public float ViewHeight { get; set; } = 2;
}
