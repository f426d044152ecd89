namespace Game.Village.Hud;

/// <summary>The parts that the HUD of the village and that of a giant catch have in common.</summary>
public class MainUiComp : Component
{
    // The loudspeaker, which speeds everybody up while held.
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

    // Its energy.
    public Animator EnergyBarAnim = null!;
    public Image EnergyFill = null!;
    public Image EnergyFill2 = null!;
    public SceneObject ExhaustedTip = null!;
    public Text ExhaustedText = null!;

    // A bought boost.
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
    public Animator EntranceAnim = null!;
    public SceneObject MoneyFlySource = null!;
    public SceneObject MoneyFlyTarget = null!;
}
