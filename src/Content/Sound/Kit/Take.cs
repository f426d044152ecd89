namespace Content.Sound.Kit;

/// <summary>
/// A recording in two channels into which sounds are placed.
/// In a loop, what rings beyond the end is heard at the beginning: so it has no seam.
/// </summary>
public sealed class Take
{
    public float[] Left { get; }
    public float[] Right { get; }
    public bool Loops { get; }
    public double Seconds { get; }

    public Take(double seconds, bool loops = false)
    {
        Seconds = seconds;
        Loops = loops;
        Left = Signal.Silence(seconds);
        Right = Signal.Silence(seconds);
    }

    /// <param name="side">-1 left, 0 middle, 1 right</param>
    public void Play(double at, float[] sound, double volume = 1, double side = 0)
    {
        var left = (float)(volume * Math.Cos((side + 1) * Math.PI / 4));
        var right = (float)(volume * Math.Sin((side + 1) * Math.PI / 4));
        var place = Signal.Samples(at);
        if (Loops)
            place = (place % Left.Length + Left.Length) % Left.Length;

        var from = 0;
        while (from < sound.Length && place < Left.Length)
        {
            var count = Math.Min(sound.Length - from, Left.Length - place);
            Add(Left.AsSpan(place, count), sound.AsSpan(from, count), left);
            Add(Right.AsSpan(place, count), sound.AsSpan(from, count), right);
            from += count;
            place = Loops ? 0 : Left.Length;
        }
    }

    public void Clear()
    {
        Array.Clear(Left);
        Array.Clear(Right);
    }

    /// <summary>Lays another recording of the same length over this one.</summary>
    public void Mix(Take other, double decibels)
    {
        var volume = (float)Math.Pow(10, decibels / 20);
        Add(Left, other.Left, volume);
        Add(Right, other.Right, volume);
    }

    static void Add(Span<float> target, ReadOnlySpan<float> sound, float volume)
    {
        for (var i = 0; i < target.Length; i++)
            target[i] += sound[i] * volume;
    }
}
