namespace Content.Sound.Kit;

/// <summary>Random numbers that are the same on every machine and in every year.</summary>
public sealed class Chance
{
    uint state;

    public Chance(uint seed) => state = seed == 0 ? 0x9E3779B9u : seed;

    /// <summary>A source of its own for every name: one clip never changes because another one did.</summary>
    public static Chance For(string name)
    {
        var hash = 2166136261;
        foreach (var letter in name)
            hash = (hash ^ letter) * 16777619;
        return new Chance(hash);
    }

    /// <summary>From 0 up to, not including, 1.</summary>
    public double Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) * (1.0 / (1 << 24));
    }

    public double Between(double low, double high) => low + (high - low) * Next();

    /// <summary>White noise: from -1 to 1.</summary>
    public float Noise() => (float)(Next() * 2 - 1);

    public int Below(int count) => (int)(Next() * count);

    public T Pick<T>(IReadOnlyList<T> choices) => choices[Below(choices.Count)];
}
