namespace Game.Trips.Cleaning;

/// <summary>Objects and settings shared by the scenes of all shovel games: a muddy pool and a shovel.</summary>
public abstract class ShovelScene : Component
{
    public MudLayer DirtRenderer = null!;
    public RayErase Eraser = null!;

    /// <summary>Parent of the shovel. It moves to where the player digs.</summary>
    public SceneObject ShovelAnchor = null!;

    /// <summary>Where the shovel waits until the player uses it.</summary>
    public SceneObject RestPoint = null!;

    /// <summary>Shown only while the player can dig.</summary>
    public SceneObject ShovelModel = null!;
    public SceneObject ShineEffect = null!;

    /// <summary>Position and rotation of the camera during the game. The intro moves it there.</summary>
    public SceneObject CameraPose = null!;

    /// <summary>Share of the mud that the player has to remove.</summary>
    public float TargetShare = 0.9f;

    // Loose lumps of mud, and the trigger on the blade that picks them up. Null in scenes without lumps.
    public SceneObject? DebrisRoot;
    public XITrigger? BladeTrigger;
}
