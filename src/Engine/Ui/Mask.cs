namespace Engine;

/// <summary>Shows what lies below its object only inside its rectangle; taps outside go through.</summary>
public sealed class Mask : Widget
{
    /// <summary>Radius of the corners. Half the rectangle's size or more gives a circle.</summary>
    public float Radius { get; set; }
}
