using System.Numerics;

namespace Engine;

/// <summary>The room that some meshes take up in the world, measured along the axes of whoever looks at them.</summary>
public readonly struct Extent
{
    readonly Quaternion axes;
    readonly Vector3 low = new(float.MaxValue), high = new(float.MinValue);

    public Extent(IEnumerable<MeshView> views, Quaternion axes)
    {
        this.axes = axes;
        var toAxes = Quaternion.Inverse(axes);
        foreach (var view in views)
        {
            var placing = view.Object.World * Matrix4x4.CreateFromQuaternion(toAxes);
            foreach (var vertex in view.Mesh?.Vertices ?? [])
            {
                var point = Vector3.Transform(vertex.Position, placing);
                (low, high) = (Vector3.Min(low, point), Vector3.Max(high, point));
            }
        }
    }

    public Vector3 Size => high - low;

    /// <summary>In the world.</summary>
    public Vector3 Middle => Vector3.Transform((low + high) / 2, axes);

    /// <summary>Half the height of a picture that shows everything.</summary>
    public float ViewSize(float aspect) => Math.Max(Size.Y, Size.X / aspect) / 2;
}
