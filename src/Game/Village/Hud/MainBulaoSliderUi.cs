namespace Game.Village.Hud;

/// <summary>The way from this sea to the next.</summary>
public sealed class MainBulaoSliderUi : Component
{
    public Slider ProgressSlider = null!;
    public Image ProgressFill = null!;

    /// <summary>Markers stand inside it, measured from its foot.</summary>
    public Rect MarkerArea = null!;
    public SceneObject PointMarker = null!;
    public SceneObject GarbageMarker = null!;

    public SceneObject RowersIdle = null!;
    public SceneObject RowersFast = null!;
    public XSpriteAnim RowAnim = null!;
    public XSpriteAnim RowAnimFast = null!;
    public XSpriteAnim RowAnimFast2 = null!;
}
