using Content.Sound.Instruments;
using Content.Sound.Kit;

namespace Sound.Tests;

/// <summary>Every instrument plays its notes and measures them: ears forgive five hundredths of a half step.</summary>
static class TuningChecks
{
    static readonly string[] Notes = ["1,", "5,", "1", "3", "5", "6", "1'", "3'"];

    public static IEnumerable<string> Complaints()
    {
        var players = new Dictionary<string, Func<double, float[]>>
        {
            ["guzheng"] = height => PluckedString.Guzheng.Pluck(height, 2, 0.7, new Chance(1)),
            ["pipa"] = height => PluckedString.Pipa.Pluck(height, 2, 0.7, new Chance(1)),
            ["ruan"] = height => PluckedString.Ruan.Pluck(height, 2, 0.7, new Chance(1)),
            ["bass"] = height => PluckedString.Bass.Pluck(height, 2, 0.7, new Chance(1)),
            ["xiao"] = height => Flute.Xiao.Note(height, 2, 0.7, new Chance(1)),
            ["dizi"] = height => Flute.Dizi.Note(height, 2, 0.7, new Chance(1)),
        };
        foreach (var (name, play) in players)
            foreach (var note in Notes)
            {
                var wanted = Scale.Hertz(note);
                var heard = Spectrum.Strongest(play(wanted), 3000, wanted * 0.95, wanted * 1.05);
                var cents = 1200 * Math.Log2(heard / wanted);
                if (Math.Abs(cents) > 5)
                    yield return $"{name} plays {note} wrong by {cents:0} hundredths";
            }
    }
}
