namespace Content.Sound.Kit;

/// <summary>A random number generator (xorshift) that returns the same numbers on every machine and in every version of .NET.</summary>
public sealed class SeededRandom
{
    uint state;

    public SeededRandom(uint seed) => state = seed == 0 ? 0x9E3779B9u : seed; // from 0, xorshift returns only zeros

    /// <summary>Returns a generator seeded by a name. Each sound has its own, so that a change to one does not alter the others.</summary>
    public static SeededRandom For(string name)
    {
        var hash = 2166136261; // FNV-1a
        foreach (var letter in name)
            hash = (hash ^ letter) * 16777619;
        return new SeededRandom(hash);
    }

    /// <summary>Returns a number from 0 (inclusive) to 1 (exclusive).</summary>
    public double Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) * (1.0 / (1 << 24));
    }

    public double Between(double low, double high) => low + (high - low) * Next();

    /// <summary>Returns a sample of white noise, from -1 to 1.</summary>
    public float Noise() => (float)(Next() * 2 - 1);

    public int Below(int count) => (int)(Next() * count);

    public T Pick<T>(IReadOnlyList<T> choices) => choices[Below(choices.Count)];
}
