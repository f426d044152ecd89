using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Window.Drawing;

namespace Engine.Window.Interface;

/// <summary>Draws rectangles, back to front. Neighbours with the same texture go at once.</summary>
/// <param name="clippedFragmentFile">for those that are cut to a pane, if there are any</param>
sealed class QuadPrinter(string fragmentFile, string? clippedFragmentFile = null)
{
    const int GroupsOfFour = 5;

    readonly ShaderProgram plain = new("quad.vert", fragmentFile);
    readonly ShaderProgram? clipped = clippedFragmentFile == null ? null : new("quad.vert", clippedFragmentFile);
    readonly Shape square = Shape.Square();
    readonly InstanceBuffer<Quad> buffer = new();

    public void Send(List<Quad> quads) => buffer.Send(quads);

    /// <summary>Draws some of the quads that were sent into a picture of that many pixels.</summary>
    public void Draw(List<Quad> quads, int first, int end, Vector2 pixels)
    {
        while (first < end)
        {
            var (texture, isClipped) = (quads[first].Texture, quads[first].IsClipped);
            var next = first + 1;
            while (next < end && quads[next].Texture == texture && quads[next].IsClipped == isClipped) next++;
            (isClipped ? clipped! : plain).Use().Set("pixels", pixels).Set("picture", 0, texture);
            square.DrawInstances(buffer.Buffer, GroupsOfFour, Marshal.SizeOf<Quad>(), next - first, first);
            first = next;
        }
    }
}
