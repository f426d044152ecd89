namespace Content.Sound.Kit;

/// <summary>
/// A stereo track onto which mono sounds are mixed. On a looping track, what rings beyond the end continues at the beginning, so that
/// the loop has no audible seam.
/// </summary>
public sealed class Track
{
    public float[] Left { get; }
    public float[] Right { get; }
    public bool Loops { get; }
    public double Seconds { get; }

    public Track(double seconds, bool loops = false)
    {
        Seconds = seconds;
        Loops = loops;
        Left = Signal.Silence(seconds);
        Right = Signal.Silence(seconds);
    }

    /// <summary>Mixes a sound into the track.</summary>
    /// <param name="start">in seconds</param>
    /// <param name="pan">-1 left, 0 centre, 1 right</param>
    public void Add(double start, float[] sound, double volume = 1, double pan = 0)
    {
        // Equal-power panning: a sound is as loud at the side as in the centre.
        var leftVolume = (float)(volume * Math.Cos((pan + 1) * Math.PI / 4));
        var rightVolume = (float)(volume * Math.Sin((pan + 1) * Math.PI / 4));

        var position = Signal.SampleCount(start);
        if (Loops)
            position = (position % Left.Length + Left.Length) % Left.Length; // the start may be negative

        // What does not fit on the track continues at the beginning of a loop; otherwise it is cut off.
        var added = 0;
        while (added < sound.Length && position < Left.Length)
        {
            var count = Math.Min(sound.Length - added, Left.Length - position);
            AddScaled(Left.AsSpan(position, count), sound.AsSpan(added, count), leftVolume);
            AddScaled(Right.AsSpan(position, count), sound.AsSpan(added, count), rightVolume);
            added += count;
            position = Loops ? 0 : Left.Length;
        }
    }

    /// <summary>Mixes another track of the same length into this one.</summary>
    public void Add(Track other, double decibels)
    {
        var volume = (float)Math.Pow(10, decibels / 20);
        AddScaled(Left, other.Left, volume);
        AddScaled(Right, other.Right, volume);
    }

    public void Clear()
    {
        Array.Clear(Left);
        Array.Clear(Right);
    }

    static void AddScaled(Span<float> target, ReadOnlySpan<float> sound, float volume)
    {
        for (var i = 0; i < target.Length; i++)
            target[i] += sound[i] * volume;
    }
}
