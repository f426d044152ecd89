namespace Game.Village.Hud;

/// <summary>Widgets shared by both HUDs: the usual one, and the one for the visit of a giant (a huge sea creature).</summary>
public class MainUiComp : Component
{
    // The loudspeaker, a button that speeds up all workers while it is held.
    public Button SpeedUpButton = null!;
    public XIPoint SpeedUpPointer = null!;
    public SceneObject SpeedUpGroup = null!;
    public SceneObject SpeakerEffect = null!;
    public Animator SpeakerAnimDefault = null!;
    public Animator SpeakerAnimSpring = null!;
    public Animator SpeakerAnimLabour = null!;
    public SceneObject DefaultSkin = null!;
    public SceneObject SpringSkin = null!;
    public SceneObject LabourSkin = null!;

    // The energy of the loudspeaker.
    public Animator EnergyBarAnim = null!;
    public Image EnergyFill = null!;
    public Image EnergyFill2 = null!;
    public SceneObject ExhaustedTip = null!;
    public Text ExhaustedText = null!;

    // The boost, which speeds up all workers for a few minutes.
    public Text BoostCountdownText = null!;
    public SceneObject BoostBadge = null!;
    public Image BoostRing = null!;
    public Button SuperSpeedUpButton = null!;

    public Button HandbookButton = null!;
    public SceneObject HandbookRedDot = null!;
    public Button HireButton = null!;
    public SceneObject HireRedDot = null!;

    public Text MoneyText = null!;
    public Text CatchText = null!;
    public SceneObject LevelTipBubble = null!;
    public Text LevelTipText = null!;

    /// <summary>Slides the whole HUD in and out.</summary>
    public Animator EntranceAnim = null!;

    // Coins that the player earns fly from the source to the target.
    public SceneObject MoneyFlySource = null!;
    public SceneObject MoneyFlyTarget = null!;
}
