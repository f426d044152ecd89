namespace Game.Media;

/// <summary>Lets the sound of its object slow down, speed up and stand still together with the game.</summary>
public sealed class XAudioSpeed : Component
{
    AudioSource? source;

    public float Speed { get; set; } = 1;

    /// <summary>Keeps its pitch whatever the speed of the game.</summary>
    public bool IsRealtime { get; set; }

    public void ApplyPitch()
    {
        if (source.IsAlive()) source.Pitch = IsRealtime ? Speed : Speed * Time.Scale;
    }

    protected override void Created() => source = Object.Get<AudioSource>();

    protected override void Frame() => ApplyPitch();
}
