namespace Game.OldQuarter;

/// <summary>Objects in the fish viewer's scene: a tank with a fish, and a close-up of the same fish.</summary>
public sealed class GuanShangGame : Component
{
    /// <summary>Parent of the fish in the tank.</summary>
    public SceneObject SwimArea = null!;

    /// <summary>Parent of the fish in the close-up. Rotates slowly.</summary>
    public SceneObject Turntable = null!;

    /// <summary>Background and effects of the close-up.</summary>
    public SceneObject[] CloseUpObjects = [];
}
