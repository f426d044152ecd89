namespace Game.Core;

/// <summary>Stands on the template of an effect and says how long a copy lives.</summary>
public sealed class ParticleSystemTime : Component
{
    /// <summary>Seconds; at 0 somebody else ends the effect.</summary>
    public float Lifetime { get; set; }
    public bool UseRealTime { get; set; }

    /// <summary>The delayed call that will end this copy.</summary>
    internal int TimerId { get; set; }

    /// <summary>At its end the copy waits to be used again.</summary>
    internal bool Pooled { get; set; }
    internal Action? OnDone { get; set; }

    protected override void Destroyed() => XLater.Cancel(TimerId);
}
