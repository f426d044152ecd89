namespace Game.Progress.Tutorial;

/// <summary>The parts of the curtain.</summary>
public sealed class CutSceneUi : Component
{
    public SceneObject IrisGroup = null!;
    public SceneObject CoverGroup = null!;

    /// <summary>Covers the screen from the beginning and fades away.</summary>
    public Image OpenCover = null!;

    /// <summary>Fades in until nothing is seen.</summary>
    public Image CloseCover = null!;

    /// <summary>The opening of the iris.</summary>
    public SceneObject IrisMask = null!;

    /// <summary>What lies around the opening.</summary>
    public FadeGroup IrisShade = null!;

    /// <summary>Closes what is left of the opening.</summary>
    public Image IrisCover = null!;
}
