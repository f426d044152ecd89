using Content.Sound.Kit;

namespace Content.Sound.Instruments;

/// <summary>One of the decaying sine waves that make up the sound of a struck object.</summary>
/// <param name="Ratio">frequency as a multiple of the fundamental</param>
/// <param name="Seconds">until the partial has decayed by 60 dB</param>
public readonly record struct Partial(double Ratio, double Volume, double Seconds);

/// <summary>
/// Synthesises struck objects of wood, bamboo, metal or skin from a few partials and the click of the stroke. The numbers of a partial are
/// its frequency as a multiple of the fundamental, its volume, and its duration in seconds.
/// </summary>
public sealed class Percussion
{
    public required Partial[] Partials { get; init; }

    /// <summary>Volume of the click when the stroke lands. 0: no click.</summary>
    public double Click { get; init; }
    public double ClickFrequency { get; init; } = 2500;

    /// <summary>Duration of the attack. A softer mallet has a longer one.</summary>
    public double AttackSeconds { get; init; } = 0.0008;

    /// <summary>How many semitones above its final pitch a drum starts.</summary>
    public double PitchDrop { get; init; }

    /// <summary>A hollow temple block. Most buttons sound like it.</summary>
    public static readonly Percussion WoodBlock = new()
    {
        Partials = [new(1, 1, 0.10), new(1.52, 0.14, 0.05), new(2.71, 0.20, 0.04), new(4.2, 0.06, 0.02)],
        Click = 0.10,
    };

    public static readonly Percussion Bamboo = new()
    {
        Partials = [new(1, 1, 0.20), new(2.02, 0.12, 0.10), new(3.05, 0.32, 0.07), new(5.2, 0.10, 0.04)],
        Click = 0.16, ClickFrequency = 3000,
    };

    /// <summary>A xylophone of bamboo, played with soft mallets.</summary>
    public static readonly Percussion BambooXylophone = new()
    {
        Partials = [new(1, 1, 0.75), new(1.003, 0.3, 0.6), new(3.95, 0.16, 0.16), new(9.3, 0.03, 0.05)],
        Click = 0.05, ClickFrequency = 1800, AttackSeconds = 0.002,
    };

    public static readonly Percussion Plank = new()
    {
        Partials = [new(1, 1, 0.16), new(1.83, 0.6, 0.11), new(2.9, 0.45, 0.08), new(4.4, 0.2, 0.05), new(6.1, 0.1, 0.03)],
        Click = 0.25, ClickFrequency = 1500, AttackSeconds = 0.001,
    };

    public static readonly Percussion Bell = new()
    {
        Partials =
        [
            new(1, 0.9, 2.2), new(1.0022, 0.3, 1.9), new(2.41, 0.34, 1.1),
            new(3.02, 0.22, 0.8), new(4.55, 0.10, 0.45), new(5.9, 0.05, 0.25),
        ],
        Click = 0.02, ClickFrequency = 4000, AttackSeconds = 0.001,
    };

    /// <summary>One tube of a wind chime.</summary>
    public static readonly Percussion Chime = new()
    {
        Partials = [new(1, 1, 2.0), new(1.0015, 0.4, 1.8), new(2.756, 0.28, 0.9), new(5.404, 0.07, 0.35)],
        AttackSeconds = 0.0012,
    };

    /// <summary>A singing bowl, struck with felt.</summary>
    public static readonly Percussion Bowl = new()
    {
        Partials = [new(1, 1, 5.0), new(1.0028, 0.7, 4.6), new(2.76, 0.20, 2.2), new(2.768, 0.14, 2.0), new(5.2, 0.04, 0.9)],
        AttackSeconds = 0.012,
    };

    public static readonly Percussion Coin = new()
    {
        Partials =
        [
            new(1, 1, 0.42), new(1.006, 0.5, 0.36), new(1.74, 0.35, 0.22),
            new(2.36, 0.40, 0.16), new(3.1, 0.28, 0.09), new(4.4, 0.15, 0.05),
        ],
        Click = 0.10, ClickFrequency = 5000, AttackSeconds = 0.0004,
    };

    /// <summary>A large, deep drum.</summary>
    public static readonly Percussion Drum = new()
    {
        Partials = [new(1, 1, 0.65), new(1.59, 0.55, 0.38), new(2.14, 0.38, 0.28), new(2.65, 0.22, 0.20), new(3.5, 0.12, 0.12)],
        Click = 0.35, ClickFrequency = 700, AttackSeconds = 0.002, PitchDrop = 3.5,
    };

    public static readonly Percussion HandDrum = new()
    {
        Partials = [new(1, 1, 0.26), new(1.59, 0.5, 0.16), new(2.3, 0.35, 0.11), new(3.6, 0.15, 0.06)],
        Click = 0.30, ClickFrequency = 1300, AttackSeconds = 0.0012, PitchDrop = 2,
    };

    /// <summary>Returns the sound of one stroke.</summary>
    /// <param name="force">0 to 1: a harder stroke is louder and brighter</param>
    public float[] Hit(double frequency, double force, SeededRandom random)
    {
        const double highestFrequency = 12000;
        var seconds = Partials.Max(partial => partial.Seconds) * 0.85 + 0.02; // by then even the longest partial has lost 51 dB
        var sound = Signal.Silence(seconds);
        foreach (var partial in Partials)
        {
            var partialFrequency = frequency * partial.Ratio;
            if (partialFrequency >= highestFrequency) continue;
            var isFundamental = partial.Ratio < 1.1;
            var volume = partial.Volume * (isFundamental ? 1 : 0.5 + 0.5 * force); // a soft stroke has weaker overtones
            AddPartial(sound, partialFrequency, volume, partial.Seconds);
        }
        if (PitchDrop > 0)
            sound = sound.BendPitch(t => PitchDrop * Math.Exp(-t / 0.035));

        // noise at the moment when the stroke lands
        var click = Signal.Noise(0.012, random).BandPass(ClickFrequency, q: 0.8).AttackDecay(attack: 0.0005, decay: 0.010);
        for (var i = 0; i < Math.Min(click.Length, sound.Length); i++)
            sound[i] += click[i] * (float)(Click * 3 * force);

        var attackLength = Signal.SampleCount(AttackSeconds);
        for (var i = 0; i < attackLength && i < sound.Length; i++)
            sound[i] *= i / (float)attackLength;
        return sound.Amplify(0.3 + 0.7 * force).FadeInOut(fadeIn: 0, fadeOut: 0.01);
    }

    /// <summary>Adds a decaying sine wave. Each sample is calculated from the two before it, without calling Math.Sin.</summary>
    static void AddPartial(float[] sound, double frequency, double volume, double seconds)
    {
        var phaseStep = Math.Tau * frequency / Signal.Rate;
        var decayPerSample = Signal.DecayPerStep(seconds * Signal.Rate);
        var currentWeight = (float)(2 * decayPerSample * Math.Cos(phaseStep));
        var previousWeight = (float)(decayPerSample * decayPerSample);
        float previous = 0, current = (float)(volume * Math.Sin(phaseStep));
        var length = Math.Min(sound.Length, Signal.SampleCount(seconds * 1.2)); // until it has lost 72 dB
        for (var i = 0; i < length; i++)
        {
            sound[i] += current;
            var next = currentWeight * current - previousWeight * previous;
            previous = current;
            current = next;
        }
    }
}
