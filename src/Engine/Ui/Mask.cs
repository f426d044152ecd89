namespace Engine;

/// <summary>Clips the descendants of its object to its rectangle. Outside of the rectangle they cannot be tapped either.</summary>
public sealed class Mask : Widget
{
    /// <summary>Radius of the rounded corners. Half the side of a square, or more, gives a circle.</summary>
    public float Radius { get; set; }
}
