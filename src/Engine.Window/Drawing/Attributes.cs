using Raylib_cs;

namespace Engine.Window.Drawing;

/// <summary>Tells the graphics card how the numbers in a buffer reach the vertex shader.</summary>
static class Attributes
{
    public const int SignedByte = 0x1400, Byte = 0x1401, Float = 0x1406;

    public static void Set(uint location, int parts, int type, bool isShare, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(location, parts, type, isShare, stride, offset);
        Rlgl.EnableVertexAttribute(location);
    }

    /// <summary>Groups of four floats, of which each instance has its own.</summary>
    public static void SetInstance(uint firstLocation, int groups, int stride, int firstInstance)
    {
        for (var group = 0; group < groups; group++)
        {
            var location = firstLocation + (uint)group;
            Set(location, 4, Float, false, stride, firstInstance * stride + group * 4 * sizeof(float));
            Rlgl.SetVertexAttributeDivisor(location, 1);
        }
    }
}
