using Content.Sound.Kit;

namespace Content.Sound.Instruments;

/// <summary>Synthesises everyday noises: moving air, cloth, creaking ropes, scraped earth. Frequencies are in Hz.</summary>
public static class Foley
{
    /// <summary>Returns the sound of something flying past: pitch and volume rise and fall again.</summary>
    public static float[] Whoosh(double seconds, double low, double high, SeededRandom random) =>
        Signal.Noise(seconds, random)
            .BandPass(t => Signal.Glide(low, high, Math.Sin(Math.PI * t / seconds)), q: 1.4)
            .Envelope(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / seconds)), 2));

    /// <summary>Returns the sound of cloth or a net that flaps more and more slowly.</summary>
    public static float[] Cloth(double seconds, double flaps, SeededRandom random)
    {
        return Signal.Noise(seconds, random).BandPass(t => 1500 - 500 * t / seconds, q: 0.6).Envelope(FlapVolume);

        double FlapVolume(double time)
        {
            var progress = Math.Sqrt(time / seconds); // fast at first, then slower
            var flap = 0.5 - 0.5 * Math.Cos(Math.Tau * flaps * progress);
            return Math.Sin(Math.PI * progress) * (0.25 + 0.75 * flap * flap);
        }
    }

    /// <summary>
    /// Returns the creaking of rope or planks under load: they stick and slip many times a second, and each slip makes the wood resound.
    /// </summary>
    /// <param name="slow">slips per second at the beginning and end</param>
    /// <param name="fast">slips per second in the middle</param>
    /// <param name="wood">lowest resonance of the wood</param>
    public static float[] Creak(double seconds, double slow, double fast, double wood, SeededRandom random)
    {
        var slips = Signal.Silence(seconds);
        var time = 0.005;
        while (time < seconds - 0.005)
        {
            var arch = Math.Sin(Math.PI * (time / seconds)); // 0 at the beginning and end, 1 in the middle
            var slipsPerSecond = slow + (fast - slow) * arch * random.Between(0.85, 1.15);
            slips[Signal.SampleCount(time)] = (float)(arch * random.Between(0.6, 1));
            time += 1 / slipsPerSecond;
        }

        var low = ((float[])slips.Clone()).BandPass(wood, q: 12);
        var middle = ((float[])slips.Clone()).BandPass(wood * 2.3, q: 14);
        var high = slips.BandPass(wood * 4.1, q: 10);
        for (var i = 0; i < low.Length; i++)
            low[i] = 40 * (low[i] + 0.8f * middle[i] + 0.35f * high[i]);
        return low.LowPass(5000);
    }

    /// <summary>Returns the sound of a blade in gravel or mud: many short grains of sound. Wet earth needs lower frequencies.</summary>
    /// <param name="push">returns how strongly the blade scrapes, given the progress from 0 to 1</param>
    public static float[] Scrape(
        double seconds, double low, double high, double grainsPerSecond, SeededRandom random, Func<double, double> push)
    {
        var sound = Signal.Silence(seconds);
        double time = 0;
        while (true)
        {
            time -= Math.Log(1 - random.Next()) / grainsPerSecond; // random gaps, on average 1 / grainsPerSecond
            if (time >= seconds - 0.02)
                break;

            // one grain: a rough tone that fades out within a few milliseconds
            var size = random.Next();
            var volume = push(time / seconds) * (0.12 + 1.4 * size * size * size * size); // most grains are soft
            var phaseStep = Math.Tau * Signal.Glide(low, high, random.Next()) / Signal.Rate;
            var start = Signal.SampleCount(time);
            var length = Math.Min(Signal.SampleCount(random.Between(0.003, 0.012)), sound.Length - start);
            for (var i = 0; i < length; i++)
            {
                var progress = i / (double)length;
                var modulation = 2.5 * Math.Sin(phaseStep * i * 0.37); // makes the tone rough
                var wave = Math.Sin(phaseStep * i + modulation);
                sound[start + i] += (float)(volume * (1 - progress) * (1 - progress) * wave);
            }
        }
        return sound.LowPass(high * 1.6);
    }

    /// <summary>Returns the sound of something being pulled out of wet mud: fluttering noise whose frequency glides.</summary>
    public static float[] Squelch(double seconds, double from, double to, SeededRandom random)
    {
        var noise = Signal.Noise(seconds, random).BandPass(t => Signal.Glide(from, to, t / seconds), q: 5);
        var flutterHertz = random.Between(24, 34);
        return noise.Envelope(FlutteringVolume);

        double FlutteringVolume(double time)
        {
            var arch = Math.Pow(Math.Sin(Math.PI * Math.Min(1, time / seconds)), 1.5);
            var flutter = 0.6 + 0.4 * Math.Sin(Math.Tau * flutterHertz * time);
            return 2.5 * arch * flutter;
        }
    }
}
