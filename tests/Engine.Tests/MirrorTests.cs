using System.Numerics;
using Engine;

namespace Engine.Tests;

public sealed class MirrorTests
{
    [Fact]
    public void PointsChangeSides_AndDepthIsCountedFromThePlane()
    {
        var plane = new Vector4(0, 1, 0, -2);
        var mirror = ToolForWater.MirrorMatrix(plane);
        Assert.Equal(new Vector4(3, -1, 4, 1), Times(mirror, new Vector4(3, 5, 4, 1)));

        var clipped = ToolForWater.ClipProjection(Matrix4x4.Identity, plane);
        Assert.Equal(new Vector4(0, -2, 0, 5), clipped.Z);
        Assert.Equal(1, Times(clipped, new Vector4(7, 2, 9, 1)).Z);
        Assert.Equal(Matrix4x4.Identity.X, clipped.X);
    }

    static Vector4 Times(Matrix4x4 matrix, Vector4 point) =>
        new(Vector4.Dot(matrix.X, point), Vector4.Dot(matrix.Y, point), Vector4.Dot(matrix.Z, point), Vector4.Dot(matrix.W, point));
}
