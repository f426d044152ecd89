namespace Game.SeaEvents.Popups;

/// <summary>A number that rises over the world.</summary>
public sealed class DropBloodUi : Component
{
    public SceneObject Body = null!;
    public Text NumText = null!;
}
