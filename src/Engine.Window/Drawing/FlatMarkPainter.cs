using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Window.Drawing;

/// <summary>
/// Draws all visible <see cref="FlatMark"/>s (soft shadows, ripples, wakes and so on), with one draw call and one shader program for each
/// kind. A single program for all kinds would be slow without a graphics card, because it would compute every kind for each pixel.
/// </summary>
sealed class FlatMarkPainter
{
    readonly Shape square = Shape.Square();

    /// <summary>Indexed by <see cref="FlatMarkKind"/>.</summary>
    readonly Batch[] batches = [.. Enum.GetValues<FlatMarkKind>().Select(kind => new Batch(kind))];

    public void Draw(in View view)
    {
        foreach (var batch in batches) batch.Marks.Clear();
        foreach (var mark in FlatMark.All)
        {
            var radius = mark.HalfSize.Length() * 2; // twice the size, because the mark may be scaled and shifted
            var isInvisible = mark.Alpha <= 0 || mark is { Kind: FlatMarkKind.Ring, Age: 0 or >= 1 };
            if (!isInvisible && view.Sees((mark.Object.Position, radius))) batches[(int)mark.Kind].Marks.Add(new Mark(mark));
        }
        Raster.SetTransparent();
        foreach (var batch in batches)
            if (batch.Marks.Count > 0) batch.Draw(view, square);
    }

    /// <summary>The visible marks of one kind.</summary>
    sealed class Batch(FlatMarkKind kind)
    {
        readonly ShaderProgram program = new("flatmark.vert", "flatmark.frag", $"MARK {kind.ToString().ToLowerInvariant()}");
        readonly InstanceBuffer<Mark> buffer = new();

        public List<Mark> Marks { get; } = [];

        public void Draw(in View view, Shape square)
        {
            buffer.Send(Marks);
            program.Use().Set("view", view).SetTime();
            square.DrawInstances(buffer.Buffer, Mark.VectorCount, stride: Marshal.SizeOf<Mark>(), Marks.Count);
        }
    }

    /// <summary>The data of one mark, in the order that flatmark.vert expects.</summary>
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
            var half = mark.HalfSize * mark.DrawnSize;
            positionAndAlpha = new Vector4(mark.DrawnPosition + mark.Shift, mark.Alpha);
            var toRightEdge = new Vector2(world.M11, world.M13) * half.X; // x and z only, because marks lie flat
            var toFarEdge = new Vector2(world.M31, world.M33) * half.Y;
            axes = new Vector4(toRightEdge, toFarEdge.X, toFarEdge.Y);
            kindAndAge = new Vector4((int)mark.Kind, mark.Age, 0, 0);
        }
    }
}
