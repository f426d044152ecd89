namespace Game.Staff;

/// <summary>The parts of the hiring panel.</summary>
public sealed class ZhaoPinUi : Component
{
    public Button CloseButton = null!;

    public Button FreeDrawButton1 = null!;
    public Button FreeDrawButton2 = null!;
    public Button FreeDrawButton3 = null!;
    public Text FreeCountText = null!;
    public SceneObject FreeReadyMark = null!;
    public SceneObject FreeWaitGroup = null!;
    public Text FreeCountdownText = null!;
    public SceneObject FreeSoldOutMark = null!;
    public SceneObject FreeRedDot = null!;

    public Button AdDrawButton = null!;
    public Text AdCountText = null!;
    public SceneObject AdRedDot = null!;

    /// <summary>Draws left until somebody of the best is certain to come.</summary>
    public XBmpNum PityNumber = null!;
    public SceneObject PityGroup = null!;

    // Shown one after the other when the panel opens.
    public SceneObject RevealFirst = null!;
    public SceneObject RevealSecond = null!;
    public Animator RevealAnimatorA = null!;
    public Animator RevealAnimatorB = null!;
}
