namespace Game.Media;

/// <summary>
/// Makes the sound of its object follow the speed of the game: it plays faster or slower, and stops while the game is paused.
/// </summary>
public sealed class XAudioSpeed : Component
{
    AudioSource? source;

    public float Speed { get; set; } = 1;

    /// <summary>Whether the sound ignores the speed and the pauses of the game.</summary>
    public bool IsRealtime { get; set; }

    public void ApplyPitch()
    {
        if (source.IsAlive()) source.Pitch = IsRealtime ? Speed : Speed * Time.Scale;
    }

    protected override void Created() => source = Object.Get<AudioSource>();

    protected override void Frame() => ApplyPitch();
}
