namespace Game.Village.BuildingPanels;

/// <summary>A row of a building's panel: how much the next level adds to an attribute.</summary>
public sealed class BuildingUi_LvUp_Item : Component
{
    public Image Icon = null!;
    public Text GainText = null!;
    public FadeGroup Fade = null!;
}
