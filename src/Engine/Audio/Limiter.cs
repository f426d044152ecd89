namespace Engine;

/// <summary>A limiter: rounds loud peaks off, because samples that exceed the range of the device would be clipped and distort.</summary>
public static class Limiter
{
    /// <summary>No sample gets louder than this.</summary>
    const float Ceiling = 0.86f;

    /// <summary>Samples up to this size stay as they are.</summary>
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
