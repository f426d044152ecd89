namespace Game.Media;

/// <summary>
/// One sound effect, on an object of its own. It belongs to the running scene and ends with it, without a callback.
/// </summary>
public sealed class XSound : Component
{
    AudioSource source = null!;
    XAudioSpeed audioSpeed = null!;
    bool autoDestroy;
    Action? finishCb;

    /// <summary>The player's switch: while it is off nothing new is played.</summary>
    public static bool IsEnabled { get; set; } = true;

    /// <summary>Has all effects made beside the start, so that the first click of a run clicks too. Music waits until it is asked for.</summary>
    public static void PrepareAll()
    {
        foreach (var path in Resources.Paths<AudioClip>())
            if (Resources.Load<AudioClip>(path) is { IsMusic: false } effect) _ = effect.IsReady;
    }

    /// <summary>Plays once, removes itself and then runs the callback. None while sounds are off.</summary>
    public static XSound? Play(string path, float volume = 1, Action? onFinished = null) =>
        IsEnabled ? Play(Resources.Load<AudioClip>(path), volume, onFinished) : null;

    public static XSound? Play(AudioClip? clip, float volume = 1, Action? onFinished = null) =>
        IsEnabled ? Create(clip, volume, autoDestroy: true, loop: false, onFinished) : null;

    /// <summary>A sound of the interface, which keeps its pitch when the game goes faster.</summary>
    public static XSound? PlayUi(string path)
    {
        var sound = Play(path);
        sound?.SetIgnoreTimeScale(true);
        return sound;
    }

    /// <summary>Plays until <see cref="Destroy"/>. None while sounds are off.</summary>
    public static XSound? PlayKept(string path, float volume, bool loop) =>
        IsEnabled ? PlayKept(Resources.Load<AudioClip>(path), volume, loop) : null;

    public static XSound? PlayKept(AudioClip? clip, float volume, bool loop) =>
        IsEnabled ? Create(clip, volume, autoDestroy: false, loop, onFinished: null) : null;

    public static XSound Create(AudioClip? clip, float volume, bool autoDestroy, bool loop, Action? onFinished)
    {
        var thing = new SceneObject("sound");
        var source = thing.Add<AudioSource>();
        source.Clip = clip;
        source.Volume = volume;
        source.Loops = loop;
        source.Play();

        var sound = thing.Add<XSound>();
        sound.source = source;
        sound.autoDestroy = autoDestroy;
        sound.finishCb = onFinished;
        sound.audioSpeed = thing.Add<XAudioSpeed>();
        return sound;
    }

    /// <summary>Holds all sounds that exist, or lets them go on. One that had already ended starts once more.</summary>
    public static void PauseAll(bool pause)
    {
        foreach (var sound in Stage.FindAll<XSound>())
            if (pause) sound.source.Pause();
            else sound.source.Play();
    }

    public float Volume { set => source.Volume = value; }

    public void SetIgnoreTimeScale(bool isRealtime) => audioSpeed.IsRealtime = isRealtime;

    public void SetSpeed(float speed)
    {
        audioSpeed.Speed = speed;
        audioSpeed.ApplyPitch();
    }

    /// <summary>Ends the sound with its object, and runs its callback.</summary>
    public new void Destroy()
    {
        var callback = finishCb;
        finishCb = null;
        Object.Destroy();
        callback?.Invoke();
    }

    protected override void Frame()
    {
        if (autoDestroy && !source.Loops && source.Time >= (source.Clip?.Length ?? 0)) Destroy();
    }
}
