using Content.Sound.Instruments;
using Content.Sound.Kit;

namespace Content.Sound.Music;

/// <summary>Plays the notes of a part on an instrument, with the small irregularities of a human player.</summary>
/// <param name="lowest">lowest note of the instrument, as in <see cref="Scale"/></param>
public abstract class Musician(string name, string lowest, string highest)
{
    public string Name => name;

    // The range of the instrument, in semitones above note 1 of the scale.
    public int Lowest { get; } = Scale.Semitones(lowest);
    public int Highest { get; } = Scale.Semitones(highest);

    public abstract void Play(Track track, Part part, List<Note> notes, double secondsPerBeat, SeededRandom random);

    public static readonly Musician Guzheng =
        new StringPlayer("guzheng", "1,,", "1''", PluckedString.Guzheng, ringSeconds: 2.6) { UsesVibrato = true };
    public static readonly Musician Pipa =
        new StringPlayer("pipa", "5,,", "2''", PluckedString.Pipa, ringSeconds: 0.35) { UsesTremolo = true };
    public static readonly Musician Ruan = new StringPlayer("ruan", "4,,", "2''", PluckedString.Ruan, ringSeconds: 0.8);
    public static readonly Musician Bass = new StringPlayer("bass", "1,,", "5", PluckedString.Bass, ringSeconds: 0.6);
    public static readonly Musician Xiao = new FlutePlayer("xiao", "1", "2''", Flute.Xiao);
    public static readonly Musician Dizi = new FlutePlayer("dizi", "5", "2''", Flute.Dizi);
    public static readonly Musician Xylophone = new PercussionPlayer("bamboo xylophone", "1,", "1'''", Percussion.BambooXylophone);
    public static readonly Musician WoodBlock = new PercussionPlayer("wood block", "1", "6''", Percussion.WoodBlock);
    public static readonly Musician Bamboo = new PercussionPlayer("bamboo", "1", "6''", Percussion.Bamboo);
    public static readonly Musician Chime = new PercussionPlayer("chime", "1", "6''", Percussion.Chime);
    public static readonly Musician Bowl = new PercussionPlayer("bowl", "1,", "6'", Percussion.Bowl);
    public static readonly Musician Drum = new PercussionPlayer("drum", "1,,", "5,", Percussion.Drum);
    public static readonly Musician HandDrum = new PercussionPlayer("hand drum", "5,,", "5", Percussion.HandDrum);
    public static readonly Musician SeaWaves = new WavePlayer();
    public static readonly Musician Frogs = new FrogPlayer();

    /// <summary>Returns how many seconds a note is off the beat. Exact timing would sound mechanical.</summary>
    protected static double TimingError(SeededRandom random) => random.Between(-0.007, 0.007);
}

/// <summary>Plucks the strings of a zither or lute.</summary>
/// <param name="ringSeconds">how long a string rings on after the end of its note</param>
public sealed class StringPlayer(string name, string lowest, string highest, PluckedString instrument, double ringSeconds)
    : Musician(name, lowest, highest)
{
    /// <summary>Whether long notes get a vibrato. Some of them also slide up from below.</summary>
    public bool UsesVibrato { get; init; }

    /// <summary>Whether long notes are sustained by many fast strokes.</summary>
    public bool UsesTremolo { get; init; }

    public override void Play(Track track, Part part, List<Note> notes, double secondsPerBeat, SeededRandom random)
    {
        // The same notes occur again and again, so their sounds are reused. Force and length are rounded so that more notes match.
        var sounds = new Dictionary<(int Semitones, int EighthsOfForce, int QuarterSeconds), float[]>();
        foreach (var note in notes)
        {
            var start = note.Start * secondsPerBeat + TimingError(random);
            var seconds = note.Beats * secondsPerBeat;
            if (UsesTremolo && seconds > 0.7)
                PlayTremolo(note, start, seconds);
            else
                Pluck(note, start, seconds, note.Force);
        }

        void Pluck(Note note, double start, double seconds, double force)
        {
            var forceVariation = random.Below(2);
            var eighthsOfForce = (int)Math.Round(force * 8) + forceVariation;
            var quarterSeconds = (int)Math.Ceiling((seconds + ringSeconds) * 4);
            var key = (note.Semitones, eighthsOfForce, quarterSeconds);
            if (!sounds.TryGetValue(key, out var sound))
            {
                sound = instrument.Pluck(Scale.Hertz(note.Semitones), quarterSeconds / 4.0, eighthsOfForce / 8.0, random);
                if (UsesVibrato && seconds > 0.9)
                    sound = AddVibrato(sound, random);
                sounds[key] = sound;
            }
            track.Add(start, sound, volume: 1, part.Pan);
        }

        void PlayTremolo(Note note, double start, double seconds)
        {
            const double strokeSeconds = 0.088;
            var strokes = (int)(seconds * 0.92 / strokeSeconds);
            for (var i = 0; i < strokes; i++)
            {
                // The first stroke is the strongest; the others swell and fade.
                var force = i == 0 ? 1 : 0.42 + 0.22 * Math.Sin(Math.PI * i / strokes);
                Pluck(note, start + i * strokeSeconds + TimingError(random) * 0.6, strokeSeconds, note.Force * force);
            }
        }
    }

    /// <summary>Adds a vibrato that begins late. Some notes also slide up to their pitch from two semitones below.</summary>
    static float[] AddVibrato(float[] sound, SeededRandom random)
    {
        double startPitch = random.Next() < 0.4 ? -2 : 0; // in semitones relative to the note
        var depth = random.Between(0.10, 0.22); // in semitones
        var wavesPerSecond = random.Between(4.6, 5.4);
        return sound.BendPitch(SemitonesAt);

        double SemitonesAt(double time)
        {
            var remainingSlide = 1 - Signal.SmoothStep((time - 0.05) / 0.10);
            var vibratoStrength = Signal.SmoothStep((time - 0.30) / 0.4);
            return startPitch * remainingSlide + depth * vibratoStrength * Math.Sin(Math.Tau * wavesPerSecond * time);
        }
    }
}

/// <summary>Plays all notes up to the next rest in one breath.</summary>
public sealed class FlutePlayer(string name, string lowest, string highest, Flute flute) : Musician(name, lowest, highest)
{
    public override void Play(Track track, Part part, List<Note> notes, double secondsPerBeat, SeededRandom random)
    {
        const double graceSeconds = 0.07;
        var phrase = new List<BlownNote>();
        for (var i = 0; i < notes.Count; i++)
        {
            var note = notes[i];
            var start = note.Start * secondsPerBeat;
            var seconds = note.Beats * secondsPerBeat;
            var force = note.Force + 0.012 * (note.Semitones - 7); // high notes are stronger

            // A long note after a leap often begins with a grace note above it.
            var isLeap = i > 0 && Math.Abs(note.Semitones - notes[i - 1].Semitones) >= 5;
            if (isLeap && seconds > 0.8 && random.Next() < 0.6)
            {
                phrase.Add(new BlownNote(start, graceSeconds, Scale.Hertz(NextInScale(note.Semitones)), force * 0.8));
                start += graceSeconds;
                seconds -= graceSeconds;
            }
            phrase.Add(new BlownNote(start, seconds, Scale.Hertz(note.Semitones), Math.Clamp(force, 0.45, 0.9)));

            var isEndOfPhrase = i + 1 == notes.Count || notes[i + 1].Start > note.Start + note.Beats + 0.01;
            if (!isEndOfPhrase)
                continue;
            track.Add(phrase[0].Start, flute.Phrase(phrase, random), volume: 1, part.Pan);
            phrase.Clear();
        }
    }

    /// <summary>Returns the next higher note of the scale 1 2 3 5 6. From 3 and 6 it is three semitones away, otherwise two.</summary>
    static int NextInScale(int semitones)
    {
        var withinOctave = (semitones % 12 + 12) % 12;
        return semitones + (withinOctave is 4 or 9 ? 3 : 2);
    }
}

public sealed class PercussionPlayer(string name, string lowest, string highest, Percussion instrument) : Musician(name, lowest, highest)
{
    public override void Play(Track track, Part part, List<Note> notes, double secondsPerBeat, SeededRandom random)
    {
        // Sounds are reused for notes of the same pitch and force.
        var sounds = new Dictionary<(int Semitones, int EighthsOfForce), float[]>();
        foreach (var note in notes)
        {
            var forceVariation = random.Below(3) - 1;
            var key = (note.Semitones, EighthsOfForce: (int)Math.Round(note.Force * 8) + forceVariation);
            if (!sounds.TryGetValue(key, out var sound))
            {
                sound = instrument.Hit(Scale.Hertz(note.Semitones), key.EighthsOfForce / 8.0, random);
                sounds[key] = sound;
            }
            track.Add(note.Start * secondsPerBeat + TimingError(random), sound, volume: 1, part.Pan);
        }
    }
}

/// <summary>Plays every note as a wave of the sea that rolls in and out.</summary>
public sealed class WavePlayer() : Musician("waves", "1,,", "1''")
{
    public override void Play(Track track, Part part, List<Note> notes, double secondsPerBeat, SeededRandom random)
    {
        foreach (var note in notes)
        {
            var seconds = note.Beats * secondsPerBeat;
            foreach (var pan in new[] { -0.8, 0.8 }) // different noise on the left and right makes the sea sound wide
            {
                // pitch and volume rise as the wave rolls in, and fall as it rolls out
                var wave = Signal.Noise(seconds, random)
                    .BandPass(t => 380 + 420 * Math.Sin(Math.PI * t / seconds), q: 0.6)
                    .Envelope(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / seconds)), 2));
                track.Add(note.Start * secondsPerBeat, wave, volume: 1, pan);
            }
        }
    }
}

/// <summary>Plays every note as the croak of a frog.</summary>
public sealed class FrogPlayer() : Musician("frogs", "1,", "1'")
{
    public override void Play(Track track, Part part, List<Note> notes, double secondsPerBeat, SeededRandom random)
    {
        foreach (var note in notes)
        {
            var resonance = Scale.Hertz(note.Semitones) * 1.6;
            var croak = Foley.Creak(random.Between(0.16, 0.24), slow: 34, fast: 58, wood: resonance, random);
            track.Add(note.Start * secondsPerBeat + TimingError(random) * 3, croak, volume: 1, part.Pan + random.Between(-0.3, 0.3));
        }
    }
}
