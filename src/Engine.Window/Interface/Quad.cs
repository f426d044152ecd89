using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Window.Interface;

/// <summary>One rectangle with a part of a texture, as quad.vert reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct Quad
{
    const float NotClipped = -1;

    readonly Vector4 sides, place, part, tint, window;

    /// <summary>A rectangle that must be asked pixel by pixel whether it lies inside its pane.</summary>
    public Quad(uint texture, Vector2 corner, Vector2 right, Vector2 down, Vector4 part, Vector4 tint, in Pane pane)
        : this(texture, corner, right, down, part, tint)
    {
        place.Z = pane.Radius;
        window = new Vector4(pane.Min, pane.Max.X, pane.Max.Y);
    }

    public Quad(uint texture, Vector2 corner, Vector2 right, Vector2 down, Vector4 part, Vector4 tint)
    {
        sides = new Vector4(right, down.X, down.Y);
        place = new Vector4(corner, NotClipped, BitConverter.UInt32BitsToSingle(texture));
        (this.part, this.tint) = (part, tint);
    }

    public uint Texture => BitConverter.SingleToUInt32Bits(place.W);
    public bool IsClipped => place.Z != NotClipped;

    /// <summary>The pixels that it can change.</summary>
    public Pane Bounds
    {
        get
        {
            var (corner, right, down) = (new Vector2(place.X, place.Y), new Vector2(sides.X, sides.Y), new Vector2(sides.Z, sides.W));
            return new Pane(
                corner + Vector2.Min(right, Vector2.Zero) + Vector2.Min(down, Vector2.Zero),
                corner + Vector2.Max(right, Vector2.Zero) + Vector2.Max(down, Vector2.Zero));
        }
    }
}
