namespace Game.Staff;

/// <summary>Widgets of the hiring panel, where the player hires random people.</summary>
public sealed class ZhaoPinUi : Component
{
    public Button CloseButton = null!;

    // Free hires, a few a day. The three buttons do the same thing.
    public Button FreeDrawButton1 = null!;
    public Button FreeDrawButton2 = null!;
    public Button FreeDrawButton3 = null!;
    public Text FreeCountText = null!;
    public SceneObject FreeReadyMark = null!;
    public SceneObject FreeWaitGroup = null!;
    public Text FreeCountdownText = null!;
    public SceneObject FreeSoldOutMark = null!;
    public SceneObject FreeRedDot = null!;

    // Advanced hires: better people in return for watching a video.
    public Button AdDrawButton = null!;
    public Text AdCountText = null!;
    public SceneObject AdRedDot = null!;

    /// <summary>Shows how many more advanced hires it takes until the player is guaranteed one of the best people.</summary>
    public XBmpNum PityNumber = null!;
    public SceneObject PityGroup = null!;

    // Shown one after the other when the panel opens.
    public SceneObject RevealFirst = null!;
    public SceneObject RevealSecond = null!;
    public Animator RevealAnimatorA = null!;
    public Animator RevealAnimatorB = null!;
}
