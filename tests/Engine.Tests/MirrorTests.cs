using System.Numerics;

namespace Engine.Tests;

/// <summary>The matrices for the reflection in water.</summary>
public sealed class MirrorTests
{
    [Fact]
    public void MirrorMatrix_ReflectsAtThePlane_AndClipProjectionMakesItTheNearPlane()
    {
        // the surface of the water, horizontal and at height 2
        const float height = 2;
        var plane = new Vector4(0, 1, 0, -height);

        // a point 3 above the water is reflected to 3 below it
        var mirror = ToolForWater.MirrorMatrix(plane);
        var reflected = Transform(mirror, new Vector4(3, height + 3, 4, 1));
        Assert.Equal(new Vector4(3, height - 3, 4, 1), reflected);

        // the nearest depth is 1, and a point on the water has it
        var projection = ToolForWater.ClipProjection(Matrix4x4.Identity, plane);
        var pointOnWater = Transform(projection, new Vector4(7, height, 9, 1));
        Assert.Equal(1, pointOnWater.Z);

        // the depth decreases with the height: 5 - 2 * height; the other rows of the projection do not change
        Assert.Equal(new Vector4(0, -2, 0, 5), projection.Z);
        Assert.Equal(Matrix4x4.Identity.X, projection.X);
    }

    static Vector4 Transform(Matrix4x4 matrix, Vector4 point) =>
        new(Vector4.Dot(matrix.X, point), Vector4.Dot(matrix.Y, point), Vector4.Dot(matrix.Z, point), Vector4.Dot(matrix.W, point));
}
