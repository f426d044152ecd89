namespace Game.Progress.Tutorial;

/// <summary>Darkens everything but the one thing to tap.</summary>
public sealed class GuideUi : Component
{
    /// <summary>Placed on the target's middle; masks and corners lie around it.</summary>
    public SceneObject HoleRoot = null!;
    public Rect MaskTop = null!;
    public Rect MaskBottom = null!;
    public Rect MaskLeft = null!;
    public Rect MaskRight = null!;
    public Rect CornerTopLeft = null!;
    public Rect CornerBottomLeft = null!;
    public Rect CornerTopRight = null!;
    public Rect CornerBottomRight = null!;

    /// <summary>Its finger points to the upper left.</summary>
    public SceneObject Hand = null!;

    public SceneObject TipBox = null!;
    public Text TipText = null!;
    public SceneObject TipAnchorTop = null!;
    public SceneObject TipAnchorBottom = null!;

    public SceneObject ReadyGroup = null!;
    public SceneObject WaitingObject = null!;
}
