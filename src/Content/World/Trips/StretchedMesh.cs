namespace Content.World.Trips;

/// <summary>Stretches a mesh that is one unit long, such as a rope, a hose or a sleeve, between two objects.</summary>
sealed class StretchedMesh : Component
{
    public SceneObject From { get; set; } = null!;
    public SceneObject To { get; set; } = null!;

    protected override void LateFrame()
    {
        Object.Position = From.Position;
        Object.LookAt(To.Position);
        Object.LocalScale = new(1, 1, Vector3.Distance(From.Position, To.Position));
    }
}
