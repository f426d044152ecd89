namespace Content.Sound.Kit;

/// <summary>What a sound is used for. <see cref="Master.Level"/> defines the loudness of each kind.</summary>
public enum Kind
{
    /// <summary>Feedback to the player, heard hundreds of times an hour.</summary>
    Feedback,

    /// <summary>The daily work of the village, heard all the time.</summary>
    Daily,

    /// <summary>Physical work and other strong noises, mostly on the player's trips.</summary>
    Work,

    /// <summary>Rewards and other special moments.</summary>
    Reward,

    /// <summary>Loops that play while an action lasts: a fight with the fish in a net, washing, the loudspeaker.</summary>
    Loop,

    /// <summary>Quiet background loops of the village.</summary>
    Ambience,

    Voice,
    Music,
}

/// <summary>A sound that is synthesised in code.</summary>
/// <param name="Path">resource path under which the game requests the sound</param>
public abstract record SynthSound(string Path, Kind Kind, double Seconds, Reverb Reverb)
{
    /// <summary>Whether the sound repeats without a gap.</summary>
    public bool Loops => Kind is Kind.Loop or Kind.Ambience or Kind.Music;

    /// <summary>Sample rate of the finished clip. Music and ambience have no high frequencies, so half the usual rate is enough.</summary>
    public int Rate => Kind is Kind.Music or Kind.Ambience ? Signal.Rate / 2 : Signal.Rate;

    /// <summary>
    /// Returns 16-bit samples at the full <see cref="Signal.Rate"/>, left and right interleaved. The result is always the same.
    /// </summary>
    public short[] Make()
    {
        var track = new Track(Seconds, Loops);
        Perform(track);
        Reverb.AddTo(track);
        return Master.Finish(Kind, track);
    }

    /// <summary>Puts the notes and noises of the sound on an empty track.</summary>
    protected abstract void Perform(Track track);
}
