using Raylib_cs;

namespace Engine.Window.Drawing;

/// <summary>Triangles in a plane, for the shaders that draw without a mesh.</summary>
sealed unsafe class Shape
{
    readonly uint array;
    readonly int corners;

    Shape(params float[] coordinates)
    {
        corners = coordinates.Length / 2;
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (float* first = coordinates) Rlgl.LoadVertexBuffer(first, coordinates.Length * sizeof(float), false);
        Attributes.Set(0, 2, Attributes.Float, false, 2 * sizeof(float), 0);
        Rlgl.DisableVertexArray();
    }

    /// <summary>One triangle that covers the whole picture.</summary>
    public static Shape WholePicture() => new(-1, -1, 3, -1, -1, 3);

    /// <summary>The square from 0 to 1.</summary>
    public static Shape Square() => new(0, 0, 1, 0, 1, 1, 0, 0, 1, 1, 0, 1);

    public void Draw()
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArray(0, corners);
        Rlgl.DisableVertexArray();
    }

    public void DrawInstances(uint buffer, int groupsOfFour, int stride, int count, int first = 0)
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(buffer);
        Attributes.SetInstance(4, groupsOfFour, stride, first);
        Rlgl.DrawVertexArrayInstanced(0, corners, count);
        Rlgl.DisableVertexArray();
    }
}
