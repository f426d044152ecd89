using Content.Sound.Music;
using Player = Content.Sound.Music.Player;

namespace Sound.Tests;

/// <summary>Reads the notes as a strict teacher would.</summary>
static class ScoreChecks
{
    static readonly Player[] WithoutPitch = [Player.Drum, Player.HandDrum, Player.Block, Player.Bamboo, Player.Sea, Player.Frogs];

    public static IEnumerable<string> Complaints(Piece piece)
    {
        var harmony = Score.Bars(piece.Harmony);
        if (piece.Seconds is < 60 or > 100)
            yield return $"lasts {piece.Seconds:0} s, wanted 60 to 100";

        // Short patterns may turn on their own wheel; whoever writes out a part writes it to the end.
        foreach (var part in piece.Parts)
            if (Score.Bars(part.Text).Length is > 8 and var bars && bars != harmony.Length)
                yield return $"{part.Player.Name} has {bars} bars, the piece {harmony.Length}";

        var parts = piece.Parts.Select(part => (part.Player, Notes: Score.Read(part, harmony, piece.BeatsInBar))).ToList();
        foreach (var (player, notes) in parts)
            foreach (var note in notes.Where(note => note.Height < player.Lowest || note.Height > player.Highest))
                yield return $"{player.Name} cannot play {note.Height} in bar {Bar(piece, note)}";

        var pitched = parts.Where(part => !WithoutPitch.Contains(part.Player)).ToList();
        for (var i = 0; i < pitched.Count; i++)
            for (var k = i; k < pitched.Count; k++)
                foreach (var clash in Clashes(piece, pitched[i], pitched[k], i == k))
                    yield return clash;
    }

    /// <summary>Neighbouring notes rub. Half steps may do so for a third of a second, whole steps for a second and a half.</summary>
    static IEnumerable<string> Clashes(
        Piece piece, (Player Player, List<Note> Notes) one, (Player Player, List<Note> Notes) other, bool same)
    {
        foreach (var first in one.Notes)
            foreach (var second in other.Notes)
            {
                if (second.At >= first.At + first.Beats)
                    break;
                var distance = Math.Abs(first.Height - second.Height);
                bool half = distance is 1 or 11 or 13, whole = distance == 2;
                if (!half && !whole || same && second.At <= first.At)
                    continue;
                var overlap = Math.Min(first.At + first.Beats, second.At + second.Beats) - Math.Max(first.At, second.At);
                var rub = overlap * piece.SecondsPerBeat;
                if (rub > (half ? 0.35 : 1.5))
                    yield return $"bar {Bar(piece, second)}: {one.Player.Name} {first.Height} rubs against {other.Player.Name} {second.Height} for {rub:0.0} s";
            }
    }

    static int Bar(Piece piece, Note note) => (int)(note.At / piece.BeatsInBar) + 1;
}
