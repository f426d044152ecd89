namespace Content.Sound.Kit;

/// <summary>
/// The reverberation of a place. It is a feedback delay network: eight delay lines that feed each other, each with a low-pass filter,
/// because high frequencies decay first.
/// </summary>
/// <param name="Size">scales the length of all delay lines</param>
/// <param name="Seconds">until the reverberation has decayed by 60 dB</param>
/// <param name="Cutoff">of the low-pass filters, in Hz</param>
/// <param name="Volume">of the reverberation, relative to the dry sound</param>
public sealed record Reverb(double Size, double Seconds, double Cutoff, double Volume)
{
    public static readonly Reverb Porch = new(Size: 0.55, Seconds: 0.45, Cutoff: 3200, Volume: 0.16);
    public static readonly Reverb Courtyard = new(Size: 1.0, Seconds: 1.1, Cutoff: 3600, Volume: 0.20);
    public static readonly Reverb Bay = new(Size: 1.5, Seconds: 1.9, Cutoff: 2800, Volume: 0.24);
    public static readonly Reverb GlassHall = new(Size: 1.8, Seconds: 3.2, Cutoff: 4200, Volume: 0.34);

    static readonly double[] DelaySeconds = [0.0297, 0.0371, 0.0411, 0.0437, 0.0503, 0.0571, 0.0619, 0.0683];

    public void AddTo(Track track)
    {
        var count = DelaySeconds.Length;
        var delayLines = new float[count][];
        var positions = new int[count];
        var gains = new float[count];
        var filters = new OnePoleFilter[count];
        for (var i = 0; i < count; i++)
        {
            var delay = DelaySeconds[i] * Size;
            delayLines[i] = Signal.Silence(delay);
            gains[i] = (float)Signal.DecayPerStep(Seconds / delay); // a step is one round through the delay line
            filters[i] = new OnePoleFilter(Cutoff);
        }

        // When a loop starts again, its end is still reverberating. So the end runs through the delay lines first, without being heard.
        var length = track.Left.Length;
        var leadIn = track.Loops ? Math.Min(length, Signal.SampleCount(Seconds)) : 0;
        var volume = (float)Volume;
        var leftBassCut = new OnePoleFilter(180);
        var rightBassCut = new OnePoleFilter(180);
        var echoes = new float[count];

        for (var i = -leadIn; i < length; i++)
        {
            var sample = i < 0 ? i + length : i;
            var left = leftBassCut.HighPass(track.Left[sample]);
            var right = rightBassCut.HighPass(track.Right[sample]);

            // Reads what comes out of the delay lines now, filtered and a little softer than it went in.
            float sum = 0;
            for (var line = 0; line < count; line++)
            {
                echoes[line] = filters[line].LowPass(delayLines[line][positions[line]]) * gains[line];
                sum += echoes[line];
            }

            // Feeds all echoes back into all lines (Householder matrix). Even lines get the left channel, odd ones the right.
            var mixed = sum * 2 / count;
            for (var line = 0; line < count; line++)
            {
                var input = line % 2 == 0 ? left : right;
                delayLines[line][positions[line]] = input + echoes[line] - mixed;
                positions[line]++;
                if (positions[line] == delayLines[line].Length)
                    positions[line] = 0;
            }

            // Even lines are heard on the left, odd ones on the right.
            if (i < 0)
                continue;
            track.Left[sample] += volume * (echoes[0] - echoes[2] + echoes[4] - echoes[6]);
            track.Right[sample] += volume * (echoes[1] - echoes[3] + echoes[5] - echoes[7]);
        }
    }
}
