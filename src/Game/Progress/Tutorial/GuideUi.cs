namespace Game.Progress.Tutorial;

/// <summary>Widgets of the tutorial's highlight, which darkens the screen except for a hole around the thing to press.</summary>
public sealed class GuideUi : Component
{
    /// <summary>Parent of the masks, the corners and the hand, placed at the centre of the hole.</summary>
    public SceneObject HoleRoot = null!;

    /// <summary>Fades the masks, the corners, the hand and the speech bubble.</summary>
    public FadeGroup Fade = null!;

    // The four dark areas around the hole.
    public Rect MaskTop = null!;
    public Rect MaskBottom = null!;
    public Rect MaskLeft = null!;
    public Rect MaskRight = null!;

    // Ornaments in the corners of the hole.
    public Rect CornerTopLeft = null!;
    public Rect CornerBottomLeft = null!;
    public Rect CornerTopRight = null!;
    public Rect CornerBottomRight = null!;

    /// <summary>A hand pointing to the upper left.</summary>
    public SceneObject Hand = null!;

    // A speech bubble, above or below the hole.
    public SceneObject TipBox = null!;
    public Text TipText = null!;
    public SceneObject TipAnchorTop = null!;
    public SceneObject TipAnchorBottom = null!;

    // Exactly one is active: ReadyGroup while the hole is shown, WaitingObject while the thing to press is missing.
    public SceneObject ReadyGroup = null!;
    public SceneObject WaitingObject = null!;
}
