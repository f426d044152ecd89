namespace Content.Sound.Kit;

/// <summary>
/// Creates and processes mono sounds, which are plain arrays of samples. Most methods change the array itself and return it, so that
/// calls can be chained.
/// </summary>
public static class Signal
{
    public const int Rate = AudioClip.SamplesPerSecond;

    /// <summary>Number of samples between two updates of a filter whose cutoff moves. Tuning it for every sample would be slow.</summary>
    public const int TuningInterval = 64;

    public static int SampleCount(double seconds) => (int)Math.Round(seconds * Rate);

    public static float[] Silence(double seconds) => new float[SampleCount(seconds)];

    public static float[] Noise(double seconds, SeededRandom random)
    {
        var sound = Silence(seconds);
        for (var i = 0; i < sound.Length; i++)
            sound[i] = random.Noise();
        return sound;
    }

    public static float[] Amplify(this float[] sound, double factor)
    {
        for (var i = 0; i < sound.Length; i++)
            sound[i] *= (float)factor;
        return sound;
    }

    // ---- envelopes ----

    /// <summary>Multiplies the sound by an envelope.</summary>
    /// <param name="volume">returns the volume at a time in seconds</param>
    public static float[] Envelope(this float[] sound, Func<double, double> volume)
    {
        const int step = 32; // calculating the volume for every sample would be slow, so it is interpolated in between
        var startVolume = volume(0);
        for (var start = 0; start < sound.Length; start += step)
        {
            var endVolume = volume((start + step) / (double)Rate);
            var end = Math.Min(start + step, sound.Length);
            for (var i = start; i < end; i++)
                sound[i] *= (float)(startVolume + (endVolume - startVolume) * (i - start) / step);
            startVolume = endVolume;
        }
        return sound;
    }

    /// <summary>Applies the envelope of percussion: a linear attack, then an exponential decay by 60 dB. Both are in seconds.</summary>
    public static float[] AttackDecay(this float[] sound, double attack, double decay)
    {
        return sound.Envelope(VolumeAt);

        double VolumeAt(double time)
        {
            var rise = Math.Min(1, time / attack);
            var decayTime = Math.Max(0, time - attack);
            return rise * Math.Pow(10, -3 * decayTime / decay); // a factor of 10^-3 is 60 dB
        }
    }

    /// <summary>Returns the factor for each step of a sound that decays by 60 dB within the given number of steps.</summary>
    public static double DecayPerStep(double steps) => Math.Pow(10, -3 / steps);

    /// <summary>Fades the sound in at its beginning and out at its end. Both times are in seconds.</summary>
    public static float[] FadeInOut(this float[] sound, double fadeIn, double fadeOut)
    {
        var length = sound.Length / (double)Rate;
        return sound.Envelope(t => (fadeIn > 0 ? SmoothStep(t / fadeIn) : 1) * SmoothStep((length - t) / fadeOut));
    }

    /// <summary>Returns a value that rises smoothly from 0 to 1 while the position goes from 0 to 1.</summary>
    public static double SmoothStep(double position)
    {
        var p = Math.Clamp(position, 0, 1);
        return p * p * (3 - 2 * p);
    }

    // ---- filters ----

    public static float[] LowPass(this float[] sound, double cutoff)
    {
        var filter = new StateVariableFilter(cutoff, q: 0.7);
        for (var i = 0; i < sound.Length; i++)
        {
            filter.Process(sound[i]);
            sound[i] = filter.Low;
        }
        return sound;
    }

    public static float[] HighPass(this float[] sound, double cutoff)
    {
        var filter = new StateVariableFilter(cutoff, q: 0.7);
        for (var i = 0; i < sound.Length; i++)
        {
            filter.Process(sound[i]);
            sound[i] = filter.High;
        }
        return sound;
    }

    public static float[] BandPass(this float[] sound, double centre, double q) =>
        sound.BandPass(_ => centre, q);

    /// <summary>Applies a band-pass filter whose centre moves.</summary>
    /// <param name="centre">returns the frequency at a time in seconds</param>
    public static float[] BandPass(this float[] sound, Func<double, double> centre, double q)
    {
        var filter = new StateVariableFilter(centre(0), q);
        for (var i = 0; i < sound.Length; i++)
        {
            if (i % TuningInterval == 0)
                filter.Tune(centre(i / (double)Rate), q);
            filter.Process(sound[i]);
            sound[i] = filter.Band / (float)q; // otherwise a higher Q would be louder
        }
        return sound;
    }

    // ---- pitch ----

    /// <summary>Interpolates between two frequencies by equal ratios, which the ear hears as an even glide.</summary>
    /// <param name="position">0 to 1</param>
    public static double Glide(double from, double to, double position) =>
        from * Math.Pow(to / from, Math.Clamp(position, 0, 1));

    /// <summary>Returns a copy of the sound with a changing pitch, like a string that is bent while it rings.</summary>
    /// <param name="semitones">returns the change of pitch at a time in seconds</param>
    public static float[] BendPitch(this float[] sound, Func<double, double> semitones)
    {
        var bent = new float[sound.Length];
        double position = 0;
        double speed = 1;
        for (var i = 0; i < bent.Length; i++)
        {
            if (i % 32 == 0) // calculating it for every sample would be slow
                speed = Math.Pow(2, semitones(i / (double)Rate) / 12);
            bent[i] = Interpolate(sound, position);
            position += speed;
        }
        return bent;
    }

    /// <summary>Returns the value between two samples, on a smooth curve through the four nearest ones (Catmull-Rom).</summary>
    static float Interpolate(float[] sound, double position)
    {
        var index = (int)position;
        var hasFourSamples = index >= 1 && index + 2 < sound.Length;
        if (!hasFourSamples)
            return index >= 0 && index < sound.Length ? sound[index] : 0;

        // a cubic polynomial that goes from "from" (t = 0) to "to" (t = 1); the samples before and after them determine its slopes
        var t = (float)(position - index);
        float before = sound[index - 1], from = sound[index], to = sound[index + 1], after = sound[index + 2];
        var cubic = (after - before) * 0.5f + (from - to) * 1.5f;
        var quadratic = before - 2.5f * from + 2 * to - 0.5f * after;
        var linear = (to - before) * 0.5f;
        return ((cubic * t + quadratic) * t + linear) * t + from;
    }
}
