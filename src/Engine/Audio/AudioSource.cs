namespace Engine;

/// <summary>
/// Plays a clip. It keeps time by the engine's clock, so a sound also ends where no device is there to play it.
/// </summary>
public sealed class AudioSource : Component
{
    /// <summary>A knock without its first moment is none: samples that come so little too late are heard from their beginning.</summary>
    const float LateSeconds = 0.15f;

    [NotCopied] Voice? voice;
    [NotCopied] bool isPaused;
    AudioClip? clip;
    float time;

    public float Volume { get; set; } = 1;

    /// <summary>Speed and height. At 0 the sound stands still, but still counts as playing.</summary>
    public float Pitch { get; set; } = 1;

    public bool Loops { get; set; }
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds into the clip. Stays at the clip's length when it has played to its end.</summary>
    public float Time
    {
        get => time;
        set
        {
            Silence();
            time = value;
        }
    }

    public AudioClip? Clip
    {
        get => clip;
        set
        {
            Stop();
            if (clip is { IsMusic: true } && clip != value) clip.Unload();
            clip = value;
        }
    }

    /// <summary>Goes on where it was paused; otherwise begins at the beginning.</summary>
    public void Play()
    {
        if (clip == null) return;
        if (!isPaused) Time = 0;
        isPaused = false;
        IsPlaying = true;
        Sound();
    }

    public void Pause()
    {
        if (!IsPlaying) return;
        IsPlaying = false;
        isPaused = true;
        Silence();
    }

    /// <summary>Goes on where it was paused, and does nothing when it was not.</summary>
    public void UnPause()
    {
        if (isPaused) Play();
    }

    public void Stop()
    {
        IsPlaying = isPaused = false;
        Time = 0;
    }

    protected override void Frame()
    {
        if (!IsPlaying) return;
        time += Engine.Time.RealDelta * Pitch;
        if (time >= clip!.Length)
        {
            if (Loops) time %= clip.Length;
            else Finish();
        }
        Sound();
    }

    protected override void Hidden() => Silence();

    /// <summary>The voice is a few hundredths of a second behind the clock and rings out by itself.</summary>
    void Finish()
    {
        time = clip!.Length;
        IsPlaying = false;
        voice = null;
    }

    void Sound()
    {
        if (!Mixer.HasListener || !IsPlaying) return;
        if (Pitch <= 0) Silence();
        else if (voice != null) voice.Set(Volume, Pitch);
        else if (clip!.Samples is { } samples)
            voice = Mixer.Start(new Voice(clip, samples, (Loops ? clip.LoopBeginning : 0) + (time < LateSeconds ? 0 : time), Loops, Volume, Pitch));
    }

    void Silence()
    {
        voice?.Leave();
        voice = null;
    }
}
