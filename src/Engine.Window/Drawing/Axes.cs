using System.Numerics;

namespace Engine.Window.Drawing;

/// <summary>Three directions at right angles.</summary>
readonly record struct Axes(Vector3 Right, Vector3 Up, Vector3 Forward)
{
    public static Axes Of(Quaternion turn) =>
        new(Vector3.Transform(Vector3.UnitX, turn), Vector3.Transform(Vector3.UnitY, turn), Vector3.Transform(Vector3.UnitZ, turn));

    /// <summary>Looking along a direction that is not straight up or down.</summary>
    public static Axes Along(Vector3 forward)
    {
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, forward));
        return new Axes(right, Vector3.Cross(forward, right), forward);
    }
}
