namespace Content.World.Trips;

/// <summary>A rope, one unit long, that is always taut between two things.</summary>
sealed class Towline : Component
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
