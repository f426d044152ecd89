using System.Numerics;

namespace Engine;

/// <summary>The bounding box of some meshes in the world. Its sides are parallel to given axes, for example those of a camera.</summary>
public readonly struct Extent
{
    readonly Quaternion axes;

    // Corners of the box, measured along the axes.
    readonly Vector3 low = new(float.MaxValue), high = new(float.MinValue);

    /// <summary>Measures the box around all vertices of these meshes.</summary>
    /// <param name="axes">rotation of the axes in the world</param>
    public Extent(IEnumerable<MeshView> views, Quaternion axes)
    {
        this.axes = axes;
        var worldToAxes = Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(axes));
        foreach (var view in views)
        {
            var meshToAxes = view.Object.WorldMatrix * worldToAxes;
            foreach (var vertex in view.Mesh?.Vertices ?? [])
            {
                var point = Vector3.Transform(vertex.Position, meshToAxes);
                low = Vector3.Min(low, point);
                high = Vector3.Max(high, point);
            }
        }
    }

    /// <summary>Size along the given axes.</summary>
    public Vector3 Size => high - low;

    /// <summary>The middle of the box in world coordinates.</summary>
    public Vector3 Middle => Vector3.Transform((low + high) / 2, axes);

    /// <summary>Returns half the height of the smallest picture that shows the whole box.</summary>
    /// <param name="aspect">width of the picture divided by its height</param>
    public float ViewSize(float aspect) => Math.Max(Size.Y, Size.X / aspect) / 2;
}
