namespace Engine;

/// <summary>A widget that is drawn: below its children, above its earlier siblings.</summary>
public abstract class Graphic : Widget
{
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Whether taps end here, also when it is transparent. They go to the nearest ancestor that handles them.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>What turns has not quite the same scale in each frame, and needs no other picture for that.</summary>
    const float SameScale = 0.0001f;

    [NotCopied] float seenScale, paintedScale;

    /// <summary>
    /// At which scale the picture is to be painted, when it is shown at the given one: while the scale changes from frame
    /// to frame, an earlier picture will do.
    /// </summary>
    /// <param name="mayChange">whether there is time to paint another one</param>
    internal float PaintingScale(float scale, float usual, bool mayChange)
    {
        if (paintedScale == 0) paintedScale = usual;
        else if (mayChange && scale == seenScale && MathF.Abs(scale / paintedScale - 1) > SameScale) paintedScale = scale;
        seenScale = scale;
        return paintedScale;
    }
}
