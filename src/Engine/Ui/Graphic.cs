namespace Engine;

/// <summary>A widget that draws something: behind its children, and in front of its earlier siblings.</summary>
public abstract class Graphic : Widget
{
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>
    /// Whether this widget catches taps, even where it is transparent, instead of letting them through. The event then goes to the nearest
    /// ancestor that handles it.
    /// </summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>
    /// Scales that differ by less count as equal, because the scale of a rotating widget varies slightly through rounding errors.
    /// </summary>
    const float ScaleTolerance = 0.0001f;

    [NotCopied] float lastDisplayedScale;
    [NotCopied] float paintedScale; // 0: never painted

    /// <summary>
    /// Decides at which scale, in pixels per canvas unit, the picture of this widget is painted. While the displayed scale changes from
    /// frame to frame, the scale of the last painting is kept, and the old picture is stretched.
    /// </summary>
    /// <param name="displayedScale">the scale at which the widget is displayed in this frame</param>
    /// <param name="firstScale">the scale for the first painting</param>
    /// <param name="hasTime">whether there is time to paint another picture</param>
    internal float PaintingScale(float displayedScale, float firstScale, bool hasTime)
    {
        var isSteady = displayedScale == lastDisplayedScale;
        lastDisplayedScale = displayedScale;
        if (paintedScale == 0)
        {
            paintedScale = firstScale;
            return firstScale;
        }
        var isStretched = MathF.Abs(displayedScale / paintedScale - 1) > ScaleTolerance;
        if (isStretched && isSteady && hasTime) paintedScale = displayedScale;
        return paintedScale;
    }
}
