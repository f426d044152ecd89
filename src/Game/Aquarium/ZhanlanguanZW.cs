namespace Game.Aquarium;

/// <summary>View of a display stand in the aquarium: a tank with its label, and the places around it.</summary>
public sealed class ZhanlanguanZW : Component
{
    public XIPoint TapRelay = null!;
    public ZhanLanSmallUi Label = null!;

    /// <summary>Parent of the fish. All its children are destroyed when the fish changes.</summary>
    public SceneObject FishAnchor = null!;

    /// <summary>Dark water, which is in the tank until the player may buy the stand.</summary>
    public SceneObject Cover = null!;

    /// <summary>Hidden until the stand is bought.</summary>
    public SceneObject Water = null!;

    /// <summary>The outline of a fish, shown while the stand is empty.</summary>
    public SceneObject Outline = null!;

    /// <summary>Its children are the places of visitors who look at the stand.</summary>
    public SceneObject ViewingSpotsRoot = null!;

    /// <summary>Its children are the places where coins appear.</summary>
    public SceneObject DropPointsRoot = null!;

    /// <summary>The middle of the stand, at which the tutorial points.</summary>
    public SceneObject UnlockButton = null!;
}
