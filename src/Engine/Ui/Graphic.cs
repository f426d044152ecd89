namespace Engine;

/// <summary>A widget that is drawn: below its children, above its earlier siblings.</summary>
public abstract class Graphic : Widget
{
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Whether taps end here, also when it is transparent. They go to the nearest ancestor that handles them.</summary>
    public bool CatchesPointer { get; set; } = true;
}
