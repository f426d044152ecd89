namespace Game.Village;

/// <summary>Widgets of the label that shows what a boat has just caught.</summary>
public sealed class SeaBuLaoUi : Component
{
    public SceneObject Root = null!;
    public Text WeightText = null!;
    public Image FishIcon = null!;
    public FadeGroup Group = null!;
}
