namespace Engine;

/// <summary>Fades its object and all descendants.</summary>
public sealed class FadeGroup : Component
{
    /// <summary>Opacity, from 0 to 1.</summary>
    public float Alpha { get; set; } = 1;
}
