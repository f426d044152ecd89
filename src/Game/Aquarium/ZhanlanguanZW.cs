namespace Game.Aquarium;

/// <summary>Objects of a display stand in the aquarium: a tank with its label, and the places around it.</summary>
public sealed class ZhanlanguanZW : Component
{
    public XIPoint TapRelay = null!;
    public ZhanLanSmallUi Label = null!;

    /// <summary>Parent of the fish. All its children are destroyed when the fish changes.</summary>
    public SceneObject FishAnchor = null!;

    /// <summary>Dark water that fills the tank until the player may buy the stand.</summary>
    public SceneObject Cover = null!;

    /// <summary>Hidden until the stand is bought.</summary>
    public SceneObject Water = null!;

    /// <summary>The outline of a fish, shown while the stand is empty.</summary>
    public SceneObject Outline = null!;

    /// <summary>Its children mark where visitors stand to look at the display.</summary>
    public SceneObject ViewingSpotsRoot = null!;

    /// <summary>Its children mark where coins appear.</summary>
    public SceneObject DropPointsRoot = null!;

    /// <summary>The middle of the stand. The tutorial points at it.</summary>
    public SceneObject UnlockButton = null!;
}
