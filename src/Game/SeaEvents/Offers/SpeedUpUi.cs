namespace Game.SeaEvents.Offers;

/// <summary>Widgets of the panel that offers a boost. It shows the group of widgets for one <see cref="SpeedUpOffer"/>.</summary>
public sealed class SpeedUpUi : Component
{
    public SceneObject WorkersGroup = null!;
    public Text WorkersText = null!;
    public Button WorkersStartButton = null!;
    public Button WorkersCloseButton = null!;

    // For the boost that makes the aquarium earn more.
    public SceneObject HallGroup = null!;
    public Text HallText = null!;
    public Button HallStartButton = null!;
    public Button HallCloseButton = null!;

    public SceneObject GiantGroup = null!;
    public Text GiantText = null!;
    public Button GiantStartButton = null!;
    public Button GiantCloseButton = null!;
}
