namespace Game.Media;

/// <summary>The player's switches for music and for sounds. Both are on until somebody turns them off.</summary>
public static class SoundPrefs
{
    const string MusicKey = "bgm", SoundKey = "sound";

    public static bool IsMusicOn() => Preferences.GetInt(MusicKey) == 0;
    public static bool IsSoundOn() => Preferences.GetInt(SoundKey) == 0;

    public static void SetMusicOn(bool on) => Set(MusicKey, on);
    public static void SetSoundOn(bool on) => Set(SoundKey, on);

    static void Set(string key, bool on)
    {
        Preferences.SetInt(key, on ? 0 : 1);
        Preferences.Save();
    }
}
