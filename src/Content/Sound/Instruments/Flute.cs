using Content.Sound.Kit;

namespace Content.Sound.Instruments;

/// <summary>One blown note: when, how long, how high, how strong.</summary>
public readonly record struct Blown(double At, double Seconds, double Frequency, double Force);

/// <summary>
/// A bamboo flute plays whole phrases on one breath: the pitch slides from note to note and the tongue only dips the air.
/// </summary>
public sealed class Flute
{
    /// <summary>Volume of the overtones from the octave upwards.</summary>
    public required double[] Overtones { get; init; }

    public required double Breath { get; init; }
    public required double Rise { get; init; }

    /// <summary>The end-blown flute: dark, close, much air.</summary>
    public static readonly Flute Xiao = new() { Overtones = [0.30, 0.14, 0.035, 0.015], Breath = 0.36, Rise = 0.085 };

    /// <summary>The cross flute: clearer, for work and play.</summary>
    public static readonly Flute Dizi = new() { Overtones = [0.46, 0.26, 0.12, 0.05], Breath = 0.20, Rise = 0.045 };

    public float[] Phrase(IReadOnlyList<Blown> notes, Chance chance)
    {
        const double tail = 0.16;
        var start = notes[0].At;
        var end = notes[^1].At + notes[^1].Seconds - start;
        var sound = Signal.Silence(end + tail);

        var current = 0;
        double phase = 0, pitch = notes[0].Frequency * 0.975, air = 0, shake = chance.Between(0, 6);
        double wander = 0;
        var mouth = new StateFilter(pitch, 3);
        var upper = new StateFilter(pitch * 2, 3);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (double)Signal.Rate;
            while (current + 1 < notes.Count && time >= notes[current + 1].At - start)
                current++;
            var note = notes[current];
            var since = time - (note.At - start);

            // Vibrato comes late and never quite evenly.
            var late = Signal.Ease((since - 0.28) / 0.45);
            shake += Math.Tau * (4.9 + 0.25 * wander) / Signal.Rate;
            wander += (chance.Noise() - wander) * 0.0004;
            var vibrato = late * Math.Sin(shake);

            var glide = current == 0 ? 0.0011 : 0.0026;
            pitch += (note.Frequency * (1 + 0.0065 * vibrato) - pitch) * glide;

            var blowing = time < end - 0.02;
            var dip = current > 0 ? 1 - 0.45 * Math.Exp(-Math.Pow((since - 0.006) / 0.016, 2)) : 1;
            var target = blowing ? note.Force * dip * (1 + 0.10 * vibrato) : 0;
            var speed = blowing ? 1 / (Rise * 0.4 * Signal.Rate) : 1 / (0.030 * Signal.Rate);
            air += (target - air) * speed;

            // Overtones by the rule cos((n+1)x) = 2 cos(x) cos(nx) - cos((n-1)x); strong air has more of them.
            phase += pitch / Signal.Rate;
            if (phase >= 1)
                phase--;
            var turn = MathF.Cos((float)(phase * Math.Tau));
            float before = 1, now = turn, tone = turn;
            for (var k = 0; k < Overtones.Length; k++)
            {
                (before, now) = (now, 2 * turn * now - before);
                tone += now * (float)(Overtones[k] * (0.35 + 0.65 * air));
            }

            if (i % 64 == 0)
            {
                mouth.Tune(pitch * 1.01, 5);
                upper.Tune(pitch * 2.5, 1.5);
            }
            var noise = chance.Noise();
            mouth.Run(noise);
            upper.Run(noise);
            var chiff = 1 + 2.2 * Math.Exp(-since / 0.035) * (current == 0 ? 1 : 0.3);
            var hiss = Breath * chiff * (0.5 * mouth.Band / 2.2 + 0.35 * upper.Band);
            sound[i] = (float)(0.5 * air * (tone + hiss));
        }
        return sound.Swell(0.001, 0.03);
    }

    public float[] Note(double frequency, double seconds, double force, Chance chance) =>
        Phrase([new Blown(0, seconds, frequency, force)], chance);
}
