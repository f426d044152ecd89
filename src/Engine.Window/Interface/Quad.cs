using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Window.Interface;

/// <summary>A textured rectangle. The shader quad.vert reads its fields in this order, four numbers at a time.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct Quad
{
    const float NotClipped = -1;

    // The sides that start in the upper left corner, in pixels. They may be rotated.
    readonly Vector2 right, down;

    readonly Vector2 corner;

    /// <summary>Corner radius of the pane to which the quad is clipped, or <see cref="NotClipped"/>.</summary>
    readonly float clipRadius;

    readonly uint texture;

    /// <summary>The part of the texture that is shown: left, top, right and bottom, from 0 to 1.</summary>
    readonly Vector4 part;

    readonly Vector4 tint;

    /// <summary>The pane to which the quad is clipped: left, top, right and bottom in pixels.</summary>
    readonly Vector4 clip;

    /// <summary>Creates a quad that the shader clips to a pane, pixel by pixel.</summary>
    public Quad(uint texture, Vector2 corner, Vector2 right, Vector2 down, Vector4 part, Vector4 tint, in Pane clippedTo)
        : this(texture, corner, right, down, part, tint)
    {
        clipRadius = clippedTo.Radius;
        clip = new Vector4(clippedTo.Min, clippedTo.Max.X, clippedTo.Max.Y);
    }

    public Quad(uint texture, Vector2 corner, Vector2 right, Vector2 down, Vector4 part, Vector4 tint)
    {
        this.texture = texture;
        this.corner = corner;
        this.right = right;
        this.down = down;
        this.part = part;
        this.tint = tint;
        clipRadius = NotClipped;
    }

    public uint Texture => texture;
    public bool IsClipped => clipRadius != NotClipped;

    /// <summary>The smallest axis-aligned rectangle around the quad.</summary>
    public Pane Bounds => new(
        corner + Vector2.Min(right, Vector2.Zero) + Vector2.Min(down, Vector2.Zero),
        corner + Vector2.Max(right, Vector2.Zero) + Vector2.Max(down, Vector2.Zero));
}
