using System.Numerics;

namespace Engine;

/// <summary>
/// Moves its object along a path, starting when the object is first active. Use <see cref="Tween"/> to pause it, to change its speed or to
/// run something at the end.
/// </summary>
public sealed class PathMotion : Component
{
    /// <summary>The path, in the coordinates of the object's parent.</summary>
    public Vector3[] Points { get; set; } = [];

    /// <summary>Whether the path leads from the last point back to the first.</summary>
    public bool IsClosed { get; set; }

    /// <summary>Duration of the whole path.</summary>
    public float Seconds { get; set; } = 1;
    public bool Loops { get; set; }
    public bool FacesForward { get; set; }

    [field: NotCopied]
    public Tween Tween { get; private set; } = null!;

    protected override void Created()
    {
        Tween = Object.Follow(new Curve(Points, IsClosed), Seconds, FacesForward);
        if (Loops) Tween.Loop();
    }

    protected override void Destroyed() => Tween.Kill();
}
