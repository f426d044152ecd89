using System.Numerics;

namespace Engine.Window.Drawing;

/// <summary>The one light of the world. It never moves.</summary>
static class Sun
{
    /// <summary>Towards the sun: fronts and left sides are bright, shadows fall to the right and back.</summary>
    public static readonly Vector3 Direction = Vector3.Normalize(new Vector3(-0.50f, 0.76f, -0.47f));

    /// <summary>Where the shadow of a point one unit above the ground falls.</summary>
    public static readonly Vector2 ShadowShift = new Vector2(-Direction.X, -Direction.Z) / Direction.Y;

    public static readonly Axes Axes = Axes.Along(-Direction);
}
