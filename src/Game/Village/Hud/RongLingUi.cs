namespace Game.Village.Hud;

/// <summary>The bar that shows how full a building is.</summary>
public sealed class RongLingUi : Component
{
    public SceneObject Anchor = null!;
    public SceneObject ModeZeroGroup = null!;
    public SceneObject RemainingGroup = null!;
    public SceneObject StyleOneGroup = null!;
    public Image Fill = null!;
    public Text ValueText = null!;
}
