namespace Engine;

/// <summary>While its object is hidden, nothing can be tapped.</summary>
public sealed class PointerSwitch : Component
{
    protected override void Shown() => PointerEvents.Enabled = true;
    protected override void Hidden() => PointerEvents.Enabled = false;

    /// <summary>What comes after it can be tapped again.</summary>
    protected override void Destroyed() => PointerEvents.Enabled = true;
}
