namespace Engine;

/// <summary>Rounds off loud peaks, because samples that exceed the range of the device would be clipped and sound distorted.</summary>
public static class Limiter
{
    /// <summary>Maximum amplitude after limiting.</summary>
    const float Ceiling = 0.86f;

    /// <summary>Samples up to this amplitude are not changed.</summary>
    const float Knee = Ceiling * 0.55f;

    public static float Limit(float sample)
    {
        var size = MathF.Abs(sample);
        if (size <= Knee) return sample;
        const float range = Ceiling - Knee;
        var limited = Knee + range * MathF.Tanh((size - Knee) / range);
        return MathF.CopySign(limited, sample);
    }
}
