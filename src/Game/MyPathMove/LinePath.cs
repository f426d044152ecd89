namespace Game.MyPathMove;

/// <summary>Straight from marker to marker.</summary>
[Unreached]
public sealed class LinePath : PathBase
{
    protected override IReadOnlyList<Vector3> Lay(IReadOnlyList<Vector3> corners) => [.. corners];
}
