namespace Game.Village;

/// <summary>The label over a boat that has caught something.</summary>
public sealed class SeaBuLaoUi : Component
{
    public SceneObject Root = null!;
    public Text WeightText = null!;
    public Image FishIcon = null!;
    public FadeGroup Group = null!;
}
