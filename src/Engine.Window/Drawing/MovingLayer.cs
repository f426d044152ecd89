using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine.Window.Drawing;

/// <summary>
/// A picture of all moving things. Their edges are smoothed when it is copied to the screen, which is much faster than drawing them at a
/// higher resolution. The screen is divided into cells, and only cells with moving things are copied.
/// </summary>
sealed class MovingLayer
{
    /// <summary>Width and height of a cell in pixels.</summary>
    const int CellSize = 8;

    /// <summary>The farthest that wind moves a flag or a leaf, in world units.</summary>
    const float WindReach = 0.04f;

    readonly ShaderProgram program = new("moving-layer.vert", "moving-layer.frag");
    readonly Shape square = Shape.Square();

    /// <summary>Whether each cell has moving things, row by row.</summary>
    bool[] isCellUsed = [];

    /// <summary>The used cells, merged within each row. Each area has its corner (x, y) and size (z, w), as shares of the screen.</summary>
    readonly List<Vector4> areas = [];
    readonly InstanceBuffer<Vector4> buffer = new();
    RenderTarget? picture;

    /// <summary>Clears the layer, and directs all further drawing into it.</summary>
    public void Begin(in View view, int width, int height)
    {
        if (picture != null && (picture.Width != width || picture.Height != height))
        {
            picture.Dispose();
            picture = null;
        }
        picture ??= new RenderTarget(width, height, hasDepth: true);
        FindAreas(view, new Vector2(picture.Width, picture.Height));
        picture.Begin(RenderTarget.Transparent);
    }

    /// <summary>Copies the layer to the screen, except where scenery is in front of it.</summary>
    public void Draw()
    {
        if (areas.Count == 0) return;
        buffer.Send(areas);
        Raster.SetOpaqueWithThinParts(bothSides: true);
        program.Use()
            .Set("colourMap", slot: 1, picture!.Colour)
            .Set("depthMap", slot: 2, picture.Depth)
            .Set("size", new Vector2(picture.Width, picture.Height));
        square.DrawInstances(buffer.Buffer, vectorCount: 1, stride: Unsafe.SizeOf<Vector4>(), areas.Count);
    }

    /// <summary>Marks the cells with moving things, and merges those that lie side by side in a row into <see cref="areas"/>.</summary>
    /// <param name="size">size of the layer in pixels</param>
    void FindAreas(in View view, Vector2 size)
    {
        var columns = (int)MathF.Ceiling(size.X / CellSize);
        var rows = (int)MathF.Ceiling(size.Y / CellSize);
        if (isCellUsed.Length != columns * rows) isCellUsed = new bool[columns * rows];
        Array.Clear(isCellUsed);
        foreach (var meshViews in MeshesOnStage.Moving.Values)
            foreach (var meshView in meshViews)
            {
                if (meshView.Object.Layer == ModelWindow.ModelLayer || !view.Sees(meshView.BoundingSphere)) continue;
                MarkCells(view.AreaOf(BoxOf(meshView)));
            }

        areas.Clear();
        var cell = new Vector2(CellSize) / size; // as a share of the screen
        for (var row = 0; row < rows; row++)
        {
            var column = 0;
            while (column < columns)
            {
                var first = column;
                while (column < columns && isCellUsed[row * columns + column]) column++;
                var usedCount = column - first;
                if (usedCount > 0) areas.Add(new Vector4(first * cell.X, row * cell.Y, usedCount * cell.X, cell.Y));
                column++; // the cell that ended the loop is not used
            }
        }

        void MarkCells((Vector2 Low, Vector2 High) area)
        {
            var low = Vector2.Clamp(area.Low, Vector2.Zero, Vector2.One) * size / CellSize;
            var high = Vector2.Clamp(area.High, Vector2.Zero, Vector2.One) * size / CellSize;
            var firstColumn = (int)low.X;
            var columnCount = (int)MathF.Ceiling(high.X) - firstColumn;
            for (var row = (int)low.Y; row < high.Y; row++) isCellUsed.AsSpan(row * columns + firstColumn, columnCount).Fill(true);
        }
    }

    /// <summary>Returns a box that encloses a moving thing, however much wind or swimming bends it.</summary>
    static Box BoxOf(MeshView meshView)
    {
        var world = meshView.Object.WorldMatrix;
        var box = Box.Of(meshView.Mesh!, world);
        var isSwimming = meshView.SwimPhase != 0;
        var swing = isSwimming ? meshView.SwingWidth * world.X.AsVector3().Length() : 0;
        return box with { HalfSize = box.HalfSize + new Vector3(WindReach + swing) };
    }
}
