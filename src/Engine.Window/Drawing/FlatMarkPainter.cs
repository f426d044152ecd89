using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Window.Drawing;

/// <summary>Draws all visible <see cref="FlatMark"/>s (soft shadows, ripples, wakes and glows) in one draw call.</summary>
sealed class FlatMarkPainter
{
    readonly ShaderProgram program = new("flatmark.vert", "flatmark.frag");
    readonly Shape square = Shape.Square();
    readonly List<Mark> visibleMarks = [];
    readonly InstanceBuffer<Mark> buffer = new();

    public void Draw(in View view)
    {
        visibleMarks.Clear();
        foreach (var mark in FlatMark.All)
        {
            var radius = mark.HalfSize.Length() * 2; // twice the size, because the mark may be scaled and shifted
            var isInvisible = mark.Alpha <= 0 || mark is { Kind: FlatMarkKind.Ring, Age: 0 or >= 1 };
            if (!isInvisible && view.Sees((mark.Object.Position, radius))) visibleMarks.Add(new Mark(mark));
        }
        if (visibleMarks.Count == 0) return;
        buffer.Send(visibleMarks);
        Raster.SetTransparent();
        program.Use().Set("view", view).SetTime();
        square.DrawInstances(buffer.Buffer, Mark.VectorCount, stride: Marshal.SizeOf<Mark>(), visibleMarks.Count);
    }

    /// <summary>The data of one mark, in the order in which flatmark.vert reads them.</summary>
    [StructLayout(LayoutKind.Sequential)]
    readonly struct Mark
    {
        public const int VectorCount = 3;

        readonly Vector4 positionAndAlpha;

        /// <summary>Two vectors along x and z: from the middle to the right edge, and to the far edge.</summary>
        readonly Vector4 axes;
        readonly Vector4 kindAndAge;

        public Mark(FlatMark mark)
        {
            var world = mark.Object.WorldMatrix;
            var half = mark.HalfSize;
            positionAndAlpha = new Vector4(world.Translation + mark.Shift, mark.Alpha);
            var toRightEdge = new Vector2(world.M11, world.M13) * half.X; // x and z only, because marks lie flat
            var toFarEdge = new Vector2(world.M31, world.M33) * half.Y;
            axes = new Vector4(toRightEdge, toFarEdge.X, toFarEdge.Y);
            kindAndAge = new Vector4((int)mark.Kind, mark.Age, 0, 0);
        }
    }
}
