using Content.Sound.Kit;

namespace Content.Sound.Instruments;

/// <summary>One note of a flute. Times are in seconds, the frequency is in Hz, the force runs from 0 to 1.</summary>
public readonly record struct BlownNote(double Start, double Seconds, double Frequency, double Force);

/// <summary>
/// Synthesises a bamboo flute. A phrase is played in one breath: the pitch glides from note to note, and each new note only dips the
/// volume for an instant.
/// </summary>
public sealed class Flute
{
    /// <summary>Volumes of the overtones relative to the fundamental, from the octave upwards.</summary>
    public required double[] Overtones { get; init; }

    /// <summary>Volume of the breath noise.</summary>
    public required double Breath { get; init; }

    public required double AttackSeconds { get; init; }

    /// <summary>An end-blown flute: dark and soft, with a lot of breath noise.</summary>
    public static readonly Flute Xiao = new() { Overtones = [0.30, 0.14, 0.035, 0.015], Breath = 0.36, AttackSeconds = 0.085 };

    /// <summary>A transverse flute: brighter and clearer.</summary>
    public static readonly Flute Dizi = new() { Overtones = [0.46, 0.26, 0.12, 0.05], Breath = 0.20, AttackSeconds = 0.045 };

    public float[] Phrase(IReadOnlyList<BlownNote> notes, SeededRandom random)
    {
        const double releaseSeconds = 0.16;
        var phraseStart = notes[0].Start;
        var phraseSeconds = notes[^1].Start + notes[^1].Seconds - phraseStart;
        var sound = Signal.Silence(phraseSeconds + releaseSeconds);

        var current = 0;
        var pitch = notes[0].Frequency * 0.975; // begins a little flat
        double phase = 0, air = 0;
        double vibratoPhase = random.Between(0, 6), vibratoDrift = 0;

        // both filters are tuned to the current pitch in the loop
        var lowBreath = new StateVariableFilter(pitch, q: 3);
        var highBreath = new StateVariableFilter(pitch * 2, q: 3);

        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (double)Signal.Rate;
            while (current + 1 < notes.Count && time >= notes[current + 1].Start - phraseStart)
                current++;
            var note = notes[current];
            var isFirst = current == 0;
            var noteTime = time - (note.Start - phraseStart);

            // Vibrato: starts late, at a speed that drifts a little.
            var vibratoDepth = Signal.SmoothStep((noteTime - 0.28) / 0.45);
            vibratoPhase += Math.Tau * (4.9 + 0.25 * vibratoDrift) / Signal.Rate;
            vibratoDrift += (random.Noise() - vibratoDrift) * 0.0004;
            var vibrato = vibratoDepth * Math.Sin(vibratoPhase);

            // Pitch: glides to the current note.
            var glide = isFirst ? 0.0011 : 0.0026; // fraction of the remaining distance per sample
            pitch += (note.Frequency * (1 + 0.0065 * vibrato) - pitch) * glide;

            // Air: rises to the force of the note, dips where a new note is tongued, and stops at the end of the phrase.
            var isBlowing = time < phraseSeconds - 0.02;
            var dip = isFirst ? 1 : 1 - 0.45 * Math.Exp(-Math.Pow((noteTime - 0.006) / 0.016, 2));
            var targetAir = isBlowing ? note.Force * dip * (1 + 0.10 * vibrato) : 0;
            var airSeconds = isBlowing ? AttackSeconds * 0.4 : 0.030;
            var airGlide = 1 / (airSeconds * Signal.Rate); // fraction of the remaining distance per sample
            air += (targetAir - air) * airGlide;

            phase += pitch / Signal.Rate;
            if (phase >= 1)
                phase--;
            var tone = Tone(phase, air);

            // Breath: noise around the pitch and above it, strongest at the start of a note.
            if (i % Signal.TuningInterval == 0)
            {
                lowBreath.Tune(pitch * 1.01, q: 5);
                highBreath.Tune(pitch * 2.5, q: 1.5);
            }
            var noise = random.Noise();
            lowBreath.Process(noise);
            highBreath.Process(noise);
            var attackNoise = 1 + 2.2 * Math.Exp(-noteTime / 0.035) * (isFirst ? 1 : 0.3);
            var breathNoise = 0.5 * lowBreath.Band / 2.2 + 0.35 * highBreath.Band;
            var breath = Breath * attackNoise * breathNoise;

            sound[i] = (float)(0.5 * air * (tone + breath));
        }
        return sound.FadeInOut(fadeIn: 0.001, fadeOut: 0.03);
    }

    /// <summary>Returns one sample of the tone: a cosine and its overtones, which get stronger with more air.</summary>
    /// <param name="phase">of the period, from 0 to 1</param>
    float Tone(double phase, double air)
    {
        // Each overtone is calculated from the two before it: cos((n+1)x) = 2 cos(x) cos(nx) - cos((n-1)x).
        var fundamental = MathF.Cos((float)(phase * Math.Tau));
        float previous = 1, harmonic = fundamental, tone = fundamental;
        for (var k = 0; k < Overtones.Length; k++)
        {
            var next = 2 * fundamental * harmonic - previous;
            previous = harmonic;
            harmonic = next;
            tone += harmonic * (float)(Overtones[k] * (0.35 + 0.65 * air));
        }
        return tone;
    }

    public float[] Note(double frequency, double seconds, double force, SeededRandom random) =>
        Phrase([new BlownNote(0, seconds, frequency, force)], random);
}
