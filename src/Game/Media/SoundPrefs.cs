namespace Game.Media;

/// <summary>The player's settings for music and sound effects. Both are on by default.</summary>
public static class SoundPrefs
{
    const string MusicKey = "bgm", SoundKey = "sound";

    // Stored values. On is 0, because a missing key reads as 0.
    const int On = 0, Off = 1;

    public static bool IsMusicOn() => Preferences.GetInt(MusicKey) == On;
    public static bool IsSoundOn() => Preferences.GetInt(SoundKey) == On;

    public static void SetMusicOn(bool on) => Set(MusicKey, on);
    public static void SetSoundOn(bool on) => Set(SoundKey, on);

    static void Set(string key, bool on)
    {
        Preferences.SetInt(key, on ? On : Off);
        Preferences.Save();
    }
}
