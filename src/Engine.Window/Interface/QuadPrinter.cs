using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Window.Drawing;

namespace Engine.Window.Interface;

/// <summary>Draws quads, later ones over earlier ones. Successive quads with the same texture share a draw call.</summary>
/// <param name="clippedFragmentFile">fragment shader for quads that are clipped to a pane; null if there are none</param>
sealed class QuadPrinter(string fragmentFile, string? clippedFragmentFile = null)
{
    /// <summary>Number of four-component vectors in a <see cref="Quad"/>.</summary>
    const int VectorsPerQuad = 5;

    readonly ShaderProgram plainProgram = new("quad.vert", fragmentFile);
    readonly ShaderProgram? clippedProgram = clippedFragmentFile == null ? null : new("quad.vert", clippedFragmentFile);
    readonly Shape square = Shape.Square();
    readonly InstanceBuffer<Quad> buffer = new();

    /// <summary>Uploads the quads to the graphics card, for <see cref="Draw"/>.</summary>
    public void Send(List<Quad> quads) => buffer.Send(quads);

    /// <summary>Draws a range of the quads that were sent last.</summary>
    /// <param name="end">index after the last quad of the range</param>
    /// <param name="pictureSize">size of the picture into which they are drawn, in pixels</param>
    public void Draw(List<Quad> quads, int first, int end, Vector2 pictureSize)
    {
        while (first < end)
        {
            var texture = quads[first].Texture;
            var isClipped = quads[first].IsClipped;
            var next = first + 1;
            while (next < end && quads[next].Texture == texture && quads[next].IsClipped == isClipped) next++;
            var program = isClipped ? clippedProgram! : plainProgram;
            program.Use().Set("pixels", pictureSize).Set("picture", slot: 0, texture);
            square.DrawInstances(buffer.Buffer, VectorsPerQuad, stride: Marshal.SizeOf<Quad>(), count: next - first, first);
            first = next;
        }
    }
}
