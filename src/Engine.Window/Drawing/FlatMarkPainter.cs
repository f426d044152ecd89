using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Window.Drawing;

/// <summary>Draws shadows, rings, wakes and glows, all in one go.</summary>
sealed class FlatMarkPainter
{
    readonly ShaderProgram program = new("flatmark.vert", "flatmark.frag");
    readonly Shape square = Shape.Square();
    readonly List<Mark> marks = [];
    readonly InstanceBuffer<Mark> buffer = new();

    public void Draw(in View view)
    {
        marks.Clear();
        foreach (var mark in FlatMark.All)
            if (mark.Alpha > 0 && view.Sees((mark.Object.Position, mark.HalfSize.Length() * 2))) marks.Add(new Mark(mark));
        if (marks.Count == 0) return;
        buffer.Send(marks);
        Raster.Glaze();
        program.Use().Set("view", view).SetTime();
        square.DrawInstances(buffer.Buffer, 3, Marshal.SizeOf<Mark>(), marks.Count);
    }

    /// <summary>One mark, as flatmark.vert reads it.</summary>
    [StructLayout(LayoutKind.Sequential)]
    readonly struct Mark
    {
        readonly Vector4 place, axes, kind;

        public Mark(FlatMark mark)
        {
            var world = mark.Object.World;
            var half = mark.HalfSize;
            place = new Vector4(world.Translation + mark.Shift, mark.Alpha);
            axes = new Vector4(world.M11 * half.X, world.M13 * half.X, world.M31 * half.Y, world.M33 * half.Y);
            kind = new Vector4((int)mark.Kind, mark.Age, 0, 0);
        }
    }
}
