using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Window.Drawing;

/// <summary>One thing that shows a mesh, as object.vert reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct Instance(in Matrix4x4 world, MeshView view)
{
    readonly Vector4 row0 = new(world.M11, world.M21, world.M31, world.M41);
    readonly Vector4 row1 = new(world.M12, world.M22, world.M32, world.M42);
    readonly Vector4 row2 = new(world.M13, world.M23, world.M33, world.M43);
    readonly Vector4 look = new(view.Outfit, view.Light, view.Flash, view.SwimPhase);
}
