namespace Game.Aquarium;

/// <summary>A stand of the aquarium: a tank with its sign, and the places around it.</summary>
public sealed class ZhanlanguanZW : Component
{
    public XIPoint TapRelay = null!;
    public ZhanLanSmallUi Label = null!;

    /// <summary>Carries the fish and nothing else.</summary>
    public SceneObject FishAnchor = null!;

    /// <summary>Hides a stand that is not for sale yet.</summary>
    public SceneObject Cover = null!;

    /// <summary>There is none before the stand is bought.</summary>
    public SceneObject Water = null!;

    /// <summary>Shows that a fish is missing.</summary>
    public SceneObject Outline = null!;

    public SceneObject ViewingSpotsRoot = null!;
    public SceneObject DropPointsRoot = null!;

    /// <summary>Where the tutorial points.</summary>
    public SceneObject UnlockButton = null!;
}
