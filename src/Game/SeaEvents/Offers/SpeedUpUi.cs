namespace Game.SeaEvents.Offers;

/// <summary>Three offers of more speed: for the staff, the aquarium, and a giant.</summary>
public sealed class SpeedUpUi : Component
{
    public SceneObject WorkersGroup = null!;
    public Text WorkersText = null!;
    public Button WorkersStartButton = null!;
    public Button WorkersCloseButton = null!;

    public SceneObject HallGroup = null!;
    public Text HallText = null!;
    public Button HallStartButton = null!;
    public Button HallCloseButton = null!;

    public SceneObject GiantGroup = null!;
    public Text GiantText = null!;
    public Button GiantStartButton = null!;
    public Button GiantCloseButton = null!;
}
