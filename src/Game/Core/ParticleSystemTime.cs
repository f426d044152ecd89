namespace Game.Core;

/// <summary>
/// Lifetime of a visual effect, such as a splash. The public properties are set in the effect's template, the internal ones for each copy.
/// </summary>
public sealed class ParticleSystemTime : Component
{
    /// <summary>Seconds until the effect ends by itself. 0: the code that created the effect ends it.</summary>
    public float Lifetime { get; set; }
    public bool UseRealTime { get; set; }

    /// <summary>Id of the delayed call that ends the effect.</summary>
    internal int TimerId { get; set; }

    /// <summary>Whether the copy is kept for reuse when the effect ends, instead of being destroyed.</summary>
    internal bool Pooled { get; set; }
    internal Action? OnDone { get; set; }

    protected override void Destroyed() => XLater.Cancel(TimerId);
}
