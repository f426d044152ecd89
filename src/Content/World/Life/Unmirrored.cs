namespace Content.World.Life;

/// <summary>
/// Keeps an object unmirrored when its parent is mirrored left to right, because a mirrored mesh would be drawn inside out. The object's
/// movement is still mirrored.
/// </summary>
sealed class Unmirrored : Component
{
    protected override void Started()
    {
        if (Object.Parent is { WorldScale.X: < 0 }) Object.LocalScale *= new Vector3(-1, 1, 1);
    }
}
