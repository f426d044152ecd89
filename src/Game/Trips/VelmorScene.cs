namespace Game.Trips;

/// <summary>The ways in which a trip at the pond can begin. All of them are hidden in the scene.</summary>
public sealed class VelmorScene : Component
{
    public SceneObject NetMarker = null!;
    public SceneObject ShovelMarker = null!;
    public SceneObject CleanMarker = null!;

    /// <summary>The net is cast at one of these places.</summary>
    public SceneObject NetMarkerPoints = null!;
}
