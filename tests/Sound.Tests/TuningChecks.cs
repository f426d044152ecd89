using Content.Sound.Instruments;
using Content.Sound.Kit;

namespace Sound.Tests;

/// <summary>Has every instrument play some notes, and measures their pitch.</summary>
static class TuningChecks
{
    /// <summary>Listeners do not notice smaller errors. A semitone has 100 cents.</summary>
    const double MaxErrorInCents = 5;

    static readonly string[] notes = ["1,", "5,", "1", "3", "5", "6", "1'", "3'"];

    /// <summary>Returns a description of each note that is out of tune.</summary>
    public static IEnumerable<string> FindWrongNotes()
    {
        var instruments = new Dictionary<string, Func<double, float[]>>
        {
            ["guzheng"] = hertz => PluckedString.Guzheng.Pluck(hertz, seconds: 2, force: 0.7, new SeededRandom(1)),
            ["pipa"] = hertz => PluckedString.Pipa.Pluck(hertz, seconds: 2, force: 0.7, new SeededRandom(1)),
            ["ruan"] = hertz => PluckedString.Ruan.Pluck(hertz, seconds: 2, force: 0.7, new SeededRandom(1)),
            ["bass"] = hertz => PluckedString.Bass.Pluck(hertz, seconds: 2, force: 0.7, new SeededRandom(1)),
            ["xiao"] = hertz => Flute.Xiao.Note(hertz, seconds: 2, force: 0.7, new SeededRandom(1)),
            ["dizi"] = hertz => Flute.Dizi.Note(hertz, seconds: 2, force: 0.7, new SeededRandom(1)),
        };
        foreach (var (name, play) in instruments)
            foreach (var note in notes)
            {
                var wanted = Scale.Hertz(note);
                var heard = Spectrum.StrongestFrequency(play(wanted), start: 3000, low: wanted * 0.95, high: wanted * 1.05);
                var errorInCents = 1200 * Math.Log2(heard / wanted);
                if (Math.Abs(errorInCents) > MaxErrorInCents)
                    yield return $"{name} plays {note} wrong by {errorInCents:0} cents";
            }
    }
}
