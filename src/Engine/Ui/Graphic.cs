namespace Engine;

/// <summary>A widget that is drawn: below its children, above its earlier siblings.</summary>
public abstract class Graphic : Widget
{
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Whether taps end here, also when it is transparent. They go to the nearest ancestor that handles them.</summary>
    public bool CatchesPointer { get; set; } = true;

    [NotCopied] float seenScale, paintedScale;

    /// <summary>
    /// At which scale the picture is to be painted, when it is shown at the given one: while the scale changes from frame
    /// to frame, an earlier picture will do.
    /// </summary>
    /// <param name="mayChange">whether there is time to paint another one</param>
    internal float PaintingScale(float scale, float usual, bool mayChange)
    {
        if (mayChange && scale == seenScale || paintedScale == 0) paintedScale = scale == seenScale ? scale : usual;
        seenScale = scale;
        return paintedScale;
    }
}
