namespace Engine;

/// <summary>
/// A sound in two channels. Its length is known from the start; its samples are made in the background when somebody
/// first wants to hear them, so that no frame waits for a sound.
/// </summary>
public sealed class AudioClip(string name, float length, Func<short[]> make)
{
    public const int SamplesPerSecond = 44100;

    Task<short[]>? making;

    public string Name => name;

    /// <summary>In seconds.</summary>
    public float Length => length;

    /// <summary>Music is long: it begins and ends slowly, and its samples are kept only while it is on a source.</summary>
    public bool IsMusic { get; init; }

    /// <summary>False while the samples are being made. Asking starts the work; where nobody listens there is none.</summary>
    public bool IsReady => !Mixer.HasListener || Samples != null;

    /// <summary>Left and right in turn; null while they are being made.</summary>
    internal short[]? Samples => (making ??= Task.Run(Make)) is { IsCompleted: true } made ? made.Result : null;

    internal void Unload() => making = null;

    short[] Make()
    {
        try
        {
            return make();
        }
        catch (Exception exception)
        {
            MainThread.Post(() => Log.Error($"The sound \"{name}\" stays silent, it could not be made: {exception}"));
            return [];
        }
    }
}
