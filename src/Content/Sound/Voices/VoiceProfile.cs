using Content.Sound.Kit;

namespace Content.Sound.Voices;

/// <summary>How the voice of a person sounds.</summary>
/// <param name="Pitch">of the calm voice, in Hz</param>
/// <param name="FormantScale">scales the resonances of the mouth: 1 for a man, more for the smaller mouths of women and children</param>
/// <param name="Breath">volume of the breath in the voice</param>
/// <param name="Roughness">how much the pitch trembles</param>
/// <param name="Melody">scales how far the pitch moves within a syllable</param>
public sealed record VoiceProfile(
    double Pitch, double FormantScale, double Breath, double Roughness, double SyllableSeconds, double Melody, int MaxSyllables = 7)
{
    static readonly VoiceProfile Man =
        new(Pitch: 140, FormantScale: 1.00, Breath: 0.05, Roughness: 0.012, SyllableSeconds: 0.175, Melody: 1.0);

    /// <summary>Returns the voice for a description: a person and any number of adjectives, such as "grandfather deep slow".</summary>
    public static VoiceProfile From(string description)
    {
        var profile = Man;
        foreach (var word in description.Split(' '))
            profile = word switch
            {
                // people: pitch, formant scale, breath, roughness, seconds per syllable, melody
                "man" => Man,
                "woman" => new(222, 1.16, 0.07, 0.010, 0.165, 1.0),
                "girl" => new(275, 1.26, 0.08, 0.010, 0.150, 1.05),
                "boy" => new(240, 1.24, 0.05, 0.015, 0.145, 1.05),
                "auntie" => new(198, 1.13, 0.07, 0.022, 0.165, 1.1),
                "grandmother" => new(206, 1.12, 0.11, 0.045, 0.205, 1.0),
                "grandfather" => new(126, 0.98, 0.10, 0.050, 0.210, 0.95),
                "captain" => new(102, 0.92, 0.05, 0.040, 0.200, 0.9),

                // adjectives
                "slow" => profile with { SyllableSeconds = profile.SyllableSeconds * 1.28 },
                "quick" => profile with { SyllableSeconds = profile.SyllableSeconds * 0.84 },
                "deep" => profile with { Pitch = profile.Pitch * 0.82, FormantScale = profile.FormantScale * 0.96 },
                "high" => profile with { Pitch = profile.Pitch * 1.14, FormantScale = profile.FormantScale * 1.03 },
                "soft" => profile with { Breath = profile.Breath + 0.08, Melody = profile.Melody * 0.8 },
                "loud" => profile with { Breath = 0.02, Melody = profile.Melody * 1.2 },
                "singing" => profile with { Roughness = 0, Melody = profile.Melody * 1.35 },
                "silent" => profile with { MaxSyllables = 1 },
                "trembling" => profile with { Roughness = profile.Roughness + 0.05 },
                _ => throw new ArgumentException($"no such voice: {word}"),
            };
        return profile;
    }

    /// <summary>Returns a slightly different voice, so that people with the same description do not sound alike.</summary>
    public VoiceProfile Vary(SeededRandom random) => this with
    {
        Pitch = Pitch * random.Between(0.94, 1.08),
        FormantScale = FormantScale * random.Between(0.97, 1.04),
        SyllableSeconds = SyllableSeconds * random.Between(0.94, 1.06),
    };
}
