namespace Game.Ui;

/// <summary>One hidden icon for each kind of thing that can fly.</summary>
public sealed class FlyeffUi : Component
{
    public SceneObject MoneyIcon = null!;
    public SceneObject ExpIcon = null!;
    public SceneObject DiaIcon = null!;
    public SceneObject TiliIcon = null!;
    public SceneObject SuipianIcon = null!;
    public SceneObject NiudanIcon = null!;
    public Image FishIcon = null!;
    public Canvas Canvas = null!;
}
