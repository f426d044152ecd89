namespace Game.SeaEvents.Popups;

/// <summary>Widgets of the label that shows earned money above a place in the world.</summary>
public sealed class DropBloodUi : Component
{
    public SceneObject Body = null!;
    public Text NumText = null!;
}
