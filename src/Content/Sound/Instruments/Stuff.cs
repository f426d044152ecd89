using Content.Sound.Kit;

namespace Content.Sound.Instruments;

/// <summary>Air, cloth, rope, earth: things that rub.</summary>
public static class Stuff
{
    /// <summary>Something moves through the air: the tone rises while it comes and sinks when it has passed.</summary>
    public static float[] Whoosh(double seconds, double low, double high, Chance chance) =>
        Signal.Noise(seconds, chance)
            .Band(t => Signal.Glide(low, high, Math.Sin(Math.PI * t / seconds)), 1.4)
            .Shape(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / seconds)), 2));

    /// <summary>Cloth or a net that flaps: soft strokes that follow each other ever more slowly.</summary>
    public static float[] Cloth(double seconds, double strokes, Chance chance) =>
        Signal.Noise(seconds, chance)
            .Band(t => 1500 - 500 * t / seconds, 0.6)
            .Shape(t =>
            {
                var part = t / seconds;
                var beat = 0.5 - 0.5 * Math.Cos(Math.Tau * strokes * Math.Sqrt(part));
                return Math.Sin(Math.PI * Math.Sqrt(part)) * (0.25 + 0.75 * beat * beat);
            });

    /// <summary>Rope or planks under load: they stick and slip, many times a second.</summary>
    public static float[] Creak(double seconds, double slow, double fast, double wood, Chance chance)
    {
        var slips = Signal.Silence(seconds);
        var time = 0.005;
        while (time < seconds - 0.005)
        {
            var part = time / seconds;
            var rate = slow + (fast - slow) * Math.Sin(Math.PI * part) * chance.Between(0.85, 1.15);
            slips[Signal.Samples(time)] = (float)(Math.Sin(Math.PI * part) * chance.Between(0.6, 1));
            time += 1 / rate;
        }
        var low = ((float[])slips.Clone()).Band(wood, 12);
        var middle = ((float[])slips.Clone()).Band(wood * 2.3, 14);
        var high = slips.Band(wood * 4.1, 10);
        for (var i = 0; i < low.Length; i++)
            low[i] = 40 * (low[i] + 0.8f * middle[i] + 0.35f * high[i]);
        return low.LowPass(5000);
    }

    /// <summary>Iron in gravel or mud: countless small grains. Wet earth has lower ones.</summary>
    public static float[] Scrape(double seconds, double low, double high, double perSecond, Chance chance, Func<double, double> push)
    {
        var sound = Signal.Silence(seconds);
        double time = 0;
        while (true)
        {
            time -= Math.Log(1 - chance.Next()) / perSecond;
            if (time >= seconds - 0.02)
                break;
            var grain = chance.Next();
            var strength = push(time / seconds) * (0.12 + 1.4 * grain * grain * grain * grain);
            var turn = Math.Tau * Signal.Glide(low, high, chance.Next()) / Signal.Rate;
            var start = Signal.Samples(time);
            var length = Math.Min(Signal.Samples(chance.Between(0.003, 0.012)), sound.Length - start);
            for (var i = 0; i < length; i++)
            {
                var part = i / (double)length;
                sound[start + i] += (float)(strength * (1 - part) * (1 - part) * Math.Sin(turn * i + 2.5 * Math.Sin(turn * i * 0.37)));
            }
        }
        return sound.LowPass(high * 1.6);
    }

    /// <summary>Mud lets go: a small wet mouth that opens.</summary>
    public static float[] Squelch(double seconds, double low, double high, Chance chance)
    {
        var air = Signal.Noise(seconds, chance).Band(t => Signal.Glide(low, high, t / seconds), 5);
        var flutter = chance.Between(24, 34);
        return air.Shape(t => 2.5 * Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / seconds)), 1.5) * (0.6 + 0.4 * Math.Sin(Math.Tau * flutter * t)));
    }
}
