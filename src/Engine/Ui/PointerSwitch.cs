namespace Engine;

/// <summary>Turns all pointer events off while its object is hidden.</summary>
public sealed class PointerSwitch : Component
{
    protected override void Shown() => PointerEvents.Enabled = true;
    protected override void Hidden() => PointerEvents.Enabled = false;

    /// <summary>Turns pointer events on again, because <see cref="Hidden"/> also runs when the object is destroyed.</summary>
    protected override void Destroyed() => PointerEvents.Enabled = true;
}
