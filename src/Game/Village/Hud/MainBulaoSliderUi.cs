namespace Game.Village.Hud;

/// <summary>Widgets of the bar that shows how much more must be caught to open the next sea. Its handle is a boat.</summary>
public sealed class MainBulaoSliderUi : Component
{
    public Slider ProgressSlider = null!;
    public Image ProgressFill = null!;

    /// <summary>Parent of the two markers. A marker with a local Y of 0 is at the lower edge of this area.</summary>
    public Rect MarkerArea = null!;

    /// <summary>Marks the total catch that brings the next net trip, on which the player casts a net by hand.</summary>
    public SceneObject PointMarker = null!;

    /// <summary>Marks the total catch that brings the next find, an item that drifts by at sea.</summary>
    public SceneObject GarbageMarker = null!;

    // The boat, and a faster one that replaces it while the village is sped up. The animations make them rock.
    public SceneObject RowersIdle = null!;
    public SceneObject RowersFast = null!;
    public XSpriteAnim RowAnim = null!;
    public XSpriteAnim RowAnimFast = null!;
    public XSpriteAnim RowAnimFast2 = null!;
}
