using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Window.Drawing;

/// <summary>The data of one <see cref="MeshView"/>, in the order that object.vert expects.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct Instance(in Matrix4x4 world, Vector3 position, MeshView view)
{
    public const int VectorCount = 4;

    // The world matrix is transposed, because shaders use column vectors and System.Numerics row vectors.
    readonly Vector4 row0 = new(new Vector3(world.M11, world.M21, world.M31) * view.DrawnSize, position.X);
    readonly Vector4 row1 = new(new Vector3(world.M12, world.M22, world.M32) * view.DrawnSize, position.Y);
    readonly Vector4 row2 = new(new Vector3(world.M13, world.M23, world.M33) * view.DrawnSize, position.Z);
    readonly Vector4 look = new(view.Outfit, view.Light, view.Flash, view.SwimPhase);
}
