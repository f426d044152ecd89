using System.Numerics;

namespace Engine.Tests;

/// <summary>The matrices for the reflection in water.</summary>
public sealed class MirrorTests
{
    [Fact]
    public void MirrorMatrix_ReflectsAtThePlane_AndClipProjectionMakesItTheNearPlane()
    {
        var plane = new Vector4(0, 1, 0, -2); // horizontal, at height 2

        var mirror = ToolForWater.MirrorMatrix(plane);
        Assert.Equal(new Vector4(3, -1, 4, 1), Transform(mirror, new Vector4(3, 5, 4, 1)));

        var projection = ToolForWater.ClipProjection(Matrix4x4.Identity, plane);
        Assert.Equal(new Vector4(0, -2, 0, 5), projection.Z); // depth = 5 - 2 * height, which is 1 at height 2
        Assert.Equal(1, Transform(projection, new Vector4(7, 2, 9, 1)).Z); // a point on the plane has the nearest depth
        Assert.Equal(Matrix4x4.Identity.X, projection.X); // only the depth changes
    }

    static Vector4 Transform(Matrix4x4 matrix, Vector4 point) =>
        new(Vector4.Dot(matrix.X, point), Vector4.Dot(matrix.Y, point), Vector4.Dot(matrix.Z, point), Vector4.Dot(matrix.W, point));
}
