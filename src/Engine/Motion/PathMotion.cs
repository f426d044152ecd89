using System.Numerics;

namespace Engine;

/// <summary>
/// Carries its object along a path, which lies in the space of the object's parent. The journey begins when the object
/// is first shown; <see cref="Journey"/> pauses it, changes its speed or says what follows its end.
/// </summary>
public sealed class PathMotion : Component
{
    public Vector3[] Points { get; set; } = [];

    /// <summary>The way leads from the last point back to the first.</summary>
    public bool IsClosed { get; set; }

    /// <summary>Time for the whole path.</summary>
    public float Seconds { get; set; } = 1;
    public bool Loops { get; set; }
    public bool FacesForward { get; set; }

    [field: NotCopied]
    public Tween Journey { get; private set; } = null!;

    protected override void Created()
    {
        Journey = Object.Follow(new Curve(Points, IsClosed), Seconds, FacesForward);
        if (Loops) Journey.Loop();
    }

    protected override void Destroyed() => Journey.Kill();
}
