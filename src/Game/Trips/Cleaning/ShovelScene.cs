namespace Game.Trips.Cleaning;

/// <summary>A muddy pool and a shovel: what all kinds of digging need.</summary>
public abstract class ShovelScene : Component
{
    public MudLayer DirtRenderer = null!;
    public RayErase Eraser = null!;

    /// <summary>Goes to where the player wants it, and rests at the other place.</summary>
    public SceneObject ShovelAnchor = null!;
    public SceneObject RestPoint = null!;

    /// <summary>Hidden until the player may dig.</summary>
    public SceneObject ShovelModel = null!;
    public SceneObject ShineEffect = null!;

    /// <summary>Where the camera goes at the beginning.</summary>
    public SceneObject CameraPose = null!;

    /// <summary>This share of the mud is all that the player must move.</summary>
    public float TargetShare = 0.9f;

    // Lumps that lie about, where there are any, until the blade takes them along.
    public SceneObject? DebrisRoot;
    public XITrigger? BladeTrigger;
}
