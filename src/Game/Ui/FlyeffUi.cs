namespace Game.Ui;

/// <summary>Widgets of the panel for flying icons: one hidden icon of each kind, which is copied for each flight.</summary>
public sealed class FlyeffUi : Component
{
    public SceneObject MoneyIcon = null!;
    public SceneObject ExpIcon = null!;
    public SceneObject DiaIcon = null!; // diamonds
    public SceneObject TiliIcon = null!; // 体力, stamina
    public SceneObject SuipianIcon = null!; // 碎片, puzzle pieces
    public SceneObject NiudanIcon = null!; // 扭蛋, capsule toys
    public Image FishIcon = null!;
    public Canvas Canvas = null!;
}
