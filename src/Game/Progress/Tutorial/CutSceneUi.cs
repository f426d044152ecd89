namespace Game.Progress.Tutorial;

/// <summary>Widgets of the curtain that hides a scene change.</summary>
public sealed class CutSceneUi : Component
{
    public SceneObject IrisGroup = null!;
    public SceneObject CoverGroup = null!;

    // Two invisible images. The game fades them, and the template reads the progress of its own animation from their alpha.
    public Image OpenCover = null!;
    public Image CloseCover = null!;

    /// <summary>A picture that covers the whole screen, except for a hole in its middle.</summary>
    public SceneObject IrisMask = null!;

    /// <summary>Controls the alpha of <see cref="IrisMask"/>.</summary>
    public FadeGroup IrisShade = null!;

    /// <summary>Invisible like the other covers. The iris animation ends when the alpha of this cover reaches 1.</summary>
    public Image IrisCover = null!;
}
