using Content.Sound.Effects;
using Content.Sound.Kit;
using Content.Sound.Music;
using Content.Sound.Voices;

namespace Content.Sound;

/// <summary>All sounds of the game.</summary>
public static class Library
{
    public static IEnumerable<Recording> All => [.. Effects, .. Pieces.All, .. Cast.Voices.Keys.Select(Cast.Talk)];

    static IEnumerable<Recording> Effects => [.. Interface.All, .. Results.All, .. Village.All, .. Trips.All];

    public static void Register()
    {
        foreach (var recording in Effects.Concat(Pieces.All))
            Resources.Register(recording.Path, () => Clip(recording));
        Resources.RegisterFolder(Cast.Folder.TrimEnd('/'), name => Clip(Cast.Talk(name)));
    }

    static AudioClip Clip(Recording recording) =>
        new(recording.Path, (float)recording.Seconds, () => SoundFiles.ReadOrMake(recording)) { IsMusic = recording.Kind == Kind.Music };
}
