using Content.Sound.Music;

namespace Sound.Tests;

/// <summary>Checks the notes of a piece of music: its length, the range of the instruments, and dissonances.</summary>
static class ScoreChecks
{
    /// <summary>A part with at most this many bars may be repeated. A longer one must be as long as the whole piece.</summary>
    const int LongestPattern = 8;

    static readonly Musician[] musiciansWithoutPitch =
        [Musician.Drum, Musician.HandDrum, Musician.WoodBlock, Musician.Bamboo, Musician.SeaWaves, Musician.Frogs];

    /// <summary>Returns a description of each fault in a piece.</summary>
    public static IEnumerable<string> FindFaults(Piece piece)
    {
        if (piece.Seconds is < 60 or > 100)
            yield return $"lasts {piece.Seconds:0} s, not 60 to 100 s";

        var harmony = Score.Bars(piece.Harmony);
        foreach (var part in piece.Parts)
        {
            var bars = Score.Bars(part.Text).Length;
            if (bars > LongestPattern && bars != harmony.Length)
                yield return $"{part.Musician.Name} has {bars} bars, the piece {harmony.Length}";
        }

        var parts = piece.Parts.Select(part => (part.Musician, Notes: Score.Read(part, harmony, piece.BeatsInBar))).ToList();
        foreach (var (musician, notes) in parts)
        {
            var notesOutOfRange = notes.Where(note => note.Semitones < musician.Lowest || note.Semitones > musician.Highest);
            foreach (var note in notesOutOfRange)
                yield return $"{musician.Name} cannot play {note.Semitones} in bar {BarOf(note, piece)}";
        }

        // compares each part with itself and with all later ones
        var pitchedParts = parts.Where(part => !musiciansWithoutPitch.Contains(part.Musician)).ToList();
        for (var i = 0; i < pitchedParts.Count; i++)
        {
            for (var k = i; k < pitchedParts.Count; k++)
            {
                var dissonances = FindDissonances(piece, pitchedParts[i], pitchedParts[k], isSamePart: i == k);
                foreach (var dissonance in dissonances)
                    yield return dissonance;
            }
        }
    }

    /// <summary>
    /// Looks for adjacent notes that sound together for too long: a semitone apart (also with an octave in between) for more than 0.35 s, a
    /// whole tone apart for more than 1.5 s.
    /// </summary>
    static IEnumerable<string> FindDissonances(
        Piece piece, (Musician Musician, List<Note> Notes) one, (Musician Musician, List<Note> Notes) other, bool isSamePart)
    {
        foreach (var first in one.Notes)
            foreach (var second in other.Notes)
            {
                var firstEnd = first.Start + first.Beats;
                if (second.Start >= firstEnd)
                    break; // all later notes also begin after the first one has ended

                var isKnownPair = isSamePart && second.Start <= first.Start; // a part plays one note at a time
                var distance = Math.Abs(first.Semitones - second.Semitones);
                var isSemitone = distance is 1 or 11 or 13;
                var isWholeTone = distance == 2;
                if (isKnownPair || !isSemitone && !isWholeTone)
                    continue;

                var overlapInBeats = Math.Min(firstEnd, second.Start + second.Beats) - Math.Max(first.Start, second.Start);
                var overlap = overlapInBeats * piece.SecondsPerBeat;
                if (overlap > (isSemitone ? 0.35 : 1.5))
                    yield return $"bar {BarOf(second, piece)}: {one.Musician.Name} plays {first.Semitones} and "
                        + $"{other.Musician.Name} {second.Semitones} together for {overlap:0.0} s, which is dissonant";
            }
    }

    /// <summary>Returns the number of the bar, counted from 1.</summary>
    static int BarOf(Note note, Piece piece) => (int)(note.Start / piece.BeatsInBar) + 1;
}
