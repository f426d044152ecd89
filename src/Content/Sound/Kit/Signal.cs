namespace Content.Sound.Kit;

/// <summary>A sound on one channel is a plain array of samples. These are the things one can do with it.</summary>
public static class Signal
{
    public const int Rate = AudioClip.SamplesPerSecond;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    public static float[] Silence(double seconds) => new float[Samples(seconds)];

    public static float[] Noise(double seconds, Chance chance)
    {
        var sound = Silence(seconds);
        for (var i = 0; i < sound.Length; i++)
            sound[i] = chance.Noise();
        return sound;
    }

    public static float[] Times(this float[] sound, double volume)
    {
        for (var i = 0; i < sound.Length; i++)
            sound[i] *= (float)volume;
        return sound;
    }

    /// <summary>Multiplies by a volume that depends on the time in seconds.</summary>
    public static float[] Shape(this float[] sound, Func<double, double> volume)
    {
        const int step = 32;
        var now = volume(0);
        for (var start = 0; start < sound.Length; start += step)
        {
            var next = volume((start + step) / (double)Rate);
            var end = Math.Min(start + step, sound.Length);
            for (var i = start; i < end; i++)
                sound[i] *= (float)(now + (next - now) * (i - start) / step);
            now = next;
        }
        return sound;
    }

    /// <summary>Struck things: a short rise, then a fall by 60 dB in the given time.</summary>
    public static float[] Struck(this float[] sound, double rise, double fall) =>
        sound.Shape(t => Math.Min(1, t / rise) * Math.Pow(10, -3 * Math.Max(0, t - rise) / fall));

    /// <summary>Blown and flowing things: a soft rise, a steady stretch, a soft end.</summary>
    public static float[] Swell(this float[] sound, double rise, double fall)
    {
        var length = sound.Length / (double)Rate;
        return sound.Shape(t => (rise > 0 ? Ease(t / rise) : 1) * Ease((length - t) / fall));
    }

    /// <summary>From 0 to 1 without corners.</summary>
    public static double Ease(double position)
    {
        var p = Math.Clamp(position, 0, 1);
        return p * p * (3 - 2 * p);
    }

    /// <summary>Moves from one value to another by equal ratios, as ears count.</summary>
    public static double Glide(double from, double to, double position) =>
        from * Math.Pow(to / from, Math.Clamp(position, 0, 1));

    public static float[] LowPass(this float[] sound, double cutoff)
    {
        var filter = new StateFilter(cutoff, 0.7);
        for (var i = 0; i < sound.Length; i++)
        {
            filter.Run(sound[i]);
            sound[i] = filter.Low;
        }
        return sound;
    }

    public static float[] HighPass(this float[] sound, double cutoff)
    {
        var filter = new StateFilter(cutoff, 0.7);
        for (var i = 0; i < sound.Length; i++)
        {
            filter.Run(sound[i]);
            sound[i] = filter.High;
        }
        return sound;
    }

    public static float[] Band(this float[] sound, double centre, double sharpness) =>
        sound.Band(_ => centre, sharpness);

    /// <summary>Keeps the region around a centre that may move with time.</summary>
    public static float[] Band(this float[] sound, Func<double, double> centre, double sharpness)
    {
        var filter = new StateFilter(centre(0), sharpness);
        for (var i = 0; i < sound.Length; i++)
        {
            if (i % 64 == 0)
                filter.Tune(centre(i / (double)Rate), sharpness);
            filter.Run(sound[i]);
            sound[i] = filter.Band / (float)sharpness;
        }
        return sound;
    }

    /// <summary>Bends the pitch like a finger on a string: semitones above the played note at each moment.</summary>
    public static float[] Bend(this float[] sound, Func<double, double> semitones)
    {
        var bent = new float[sound.Length];
        double place = 0;
        double speed = 1;
        for (var i = 0; i < bent.Length; i++)
        {
            if (i % 32 == 0)
                speed = Math.Pow(2, semitones(i / (double)Rate) / 12);
            bent[i] = Read(sound, place);
            place += speed;
        }
        return bent;
    }

    /// <summary>The value between samples, on a smooth curve through its four neighbours.</summary>
    static float Read(float[] sound, double place)
    {
        var at = (int)place;
        if (at < 1 || at + 2 >= sound.Length)
            return at >= 0 && at < sound.Length ? sound[at] : 0;
        var part = (float)(place - at);
        float before = sound[at - 1], here = sound[at], next = sound[at + 1], after = sound[at + 2];
        var slope = (next - before) * 0.5f;
        var curve = before - 2.5f * here + 2 * next - 0.5f * after;
        var twist = (after - before) * 0.5f + (here - next) * 1.5f;
        return ((twist * part + curve) * part + slope) * part + here;
    }
}
