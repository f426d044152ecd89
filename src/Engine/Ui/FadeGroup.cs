namespace Engine;

/// <summary>Makes its object with everything below it transparent.</summary>
public sealed class FadeGroup : Component
{
    public float Alpha { get; set; } = 1;
}
