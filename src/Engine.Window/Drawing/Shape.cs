using Raylib_cs;

namespace Engine.Window.Drawing;

/// <summary>Triangles with two coordinates per vertex, for shaders that draw rectangles or fill a whole picture.</summary>
sealed unsafe class Shape
{
    readonly uint vertexArray;
    readonly int vertexCount;

    Shape(params float[] coordinates)
    {
        vertexCount = coordinates.Length / 2;
        vertexArray = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(vertexArray);
        fixed (float* first = coordinates) Rlgl.LoadVertexBuffer(first, coordinates.Length * sizeof(float), dynamic: false);
        Attributes.Set(location: 0, componentCount: 2, Attributes.Float, isNormalised: false, stride: 2 * sizeof(float), offset: 0);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Creates one triangle that covers the whole picture, whose coordinates are from -1 to 1.</summary>
    public static Shape WholePicture() => new(-1, -1, 3, -1, -1, 3);

    /// <summary>Creates a square with coordinates from 0 to 1.</summary>
    public static Shape Square() => new(0, 0, 1, 0, 1, 1, 0, 0, 1, 1, 0, 1);

    public void Draw()
    {
        Rlgl.EnableVertexArray(vertexArray);
        Rlgl.DrawVertexArray(0, vertexCount);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Draws the shape once for each instance.</summary>
    /// <param name="buffer">with the data of all instances</param>
    /// <param name="vectorCount">number of <see cref="System.Numerics.Vector4"/> per instance</param>
    /// <param name="stride">bytes per instance</param>
    public void DrawInstances(uint buffer, int vectorCount, int stride, int count, int first = 0)
    {
        Rlgl.EnableVertexArray(vertexArray);
        Rlgl.EnableVertexBuffer(buffer);
        Attributes.SetPerInstance(vectorCount, stride, first);
        Rlgl.DrawVertexArrayInstanced(0, vertexCount, count);
        Rlgl.DisableVertexArray();
    }
}
