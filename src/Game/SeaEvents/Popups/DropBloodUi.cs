namespace Game.SeaEvents.Popups;

/// <summary>The parts of the label that shows earned money over a place in the world.</summary>
public sealed class DropBloodUi : Component
{
    public SceneObject Body = null!;
    public Text NumText = null!;
}
