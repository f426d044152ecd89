namespace Content.World.Life;

/// <summary>
/// Under a parent that is mirrored from left to right it moves the other way round, but keeps its own shape: a mirrored
/// mesh would be seen from inside.
/// </summary>
sealed class Unmirrored : Component
{
    protected override void Started()
    {
        if (Object.Parent is { WorldScale.X: < 0 }) Object.LocalScale *= new Vector3(-1, 1, 1);
    }
}
