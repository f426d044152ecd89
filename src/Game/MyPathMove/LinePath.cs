namespace Game.MyPathMove;

/// <summary>A path of straight lines from one control point to the next.</summary>
[Unreached]
public sealed class LinePath : PathBase
{
    protected override IReadOnlyList<Vector3> ComputePoints(IReadOnlyList<Vector3> controlPoints) => [.. controlPoints];
}
