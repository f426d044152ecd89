using Content.Sound.Kit;

namespace Content.Sound.Voices;

/// <summary>The voice of a new employee, heard once the text of the greeting has been typed out.</summary>
/// <param name="Voice">see <see cref="VoiceProfile.From"/></param>
sealed record Greeting(string Name, string Voice)
    : SynthSound(XGameConsts.SoundWorkerTalkFolder + Name, Kind.Voice, CreateBabble(Name, Voice).Seconds + 0.2, Reverb.Porch)
{
    protected override void Perform(Track track) => track.Add(0.01, CreateBabble(Name, Voice).Speak());

    /// <summary>Always returns the same syllables for a person, because the random numbers depend only on the name.</summary>
    static Babble CreateBabble(string name, string voice)
    {
        var random = SeededRandom.For(name == "小双" ? "大双" : name); // these twins share a voice
        return new Babble(VoiceProfile.From(voice).Vary(random), random);
    }
}
