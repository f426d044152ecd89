using Raylib_cs;

namespace Engine.Window.Drawing;

/// <summary>Tells OpenGL where a vertex shader finds its inputs in the bound buffer.</summary>
static class Attributes
{
    // number types of OpenGL
    public const int SignedByte = 0x1400, Byte = 0x1401, Float = 0x1406;

    /// <summary>Location of the first per-instance input, in all vertex shaders. Lower locations are per-vertex inputs.</summary>
    const uint FirstInstanceLocation = 4;

    /// <summary>Describes one input: its location in the shader, and where its numbers are in the buffer.</summary>
    /// <param name="isNormalised">whether bytes reach the shader as fractions, up to 1</param>
    public static void Set(uint location, int componentCount, int type, bool isNormalised, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(location, componentCount, type, isNormalised, stride, offset);
        Rlgl.EnableVertexAttribute(location);
    }

    /// <summary>Sets the inputs that change per instance, not per vertex: vectors of four floats, at consecutive locations.</summary>
    public static void SetPerInstance(int vectorCount, int stride, int firstInstance)
    {
        for (var i = 0; i < vectorCount; i++)
        {
            var location = FirstInstanceLocation + (uint)i;
            var offset = firstInstance * stride + i * 4 * sizeof(float);
            Set(location, componentCount: 4, Float, isNormalised: false, stride, offset);
            Rlgl.SetVertexAttributeDivisor(location, 1);
        }
    }
}
