namespace Engine;

/// <summary>Keeps sound below what a device can play: loud peaks become round, never hard.</summary>
public static class SoftCeiling
{
    const float Ceiling = 0.86f, Knee = Ceiling * 0.55f;

    /// <summary>Leaves quiet samples as they are; above the knee ever flatter.</summary>
    public static float Limit(float sample)
    {
        var size = MathF.Abs(sample);
        return size <= Knee ? sample : MathF.CopySign(Knee + (Ceiling - Knee) * MathF.Tanh((size - Knee) / (Ceiling - Knee)), sample);
    }
}
