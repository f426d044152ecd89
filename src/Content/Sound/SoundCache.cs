using System.Runtime.InteropServices;
using Content.Sound.Kit;

namespace Content.Sound;

/// <summary>
/// Keeps synthesised sounds in the data folder, because reading a piece of music is a hundred times faster than synthesising it.
/// The files are ordinary WAV files, so that they can also be played while working on a sound.
/// </summary>
static class SoundCache
{
    const int HeaderBytes = 44, Channels = 2, BytesPerFrame = 4; // a frame is one 16-bit sample for each channel

    /// <summary>Lets only one piece of music be synthesised at a time, because that takes a hundred megabytes of memory.</summary>
    static readonly Lock musicLock = new();

    /// <summary>Each build has its own folder, because its sounds may differ. The folders of other builds are deleted.</summary>
    static readonly Lazy<string> folder = new(() =>
    {
        var parent = Directory.CreateDirectory(Path.Combine(DataFolder.Path, "sounds"));
        var build = typeof(SoundCache).Module.ModuleVersionId.ToString("N");
        foreach (var other in parent.EnumerateDirectories().Where(each => each.Name != build)) TryDelete(other);
        return Path.Combine(parent.FullName, build);
    });

    /// <summary>Returns the samples of one or more sounds, joined in the given order, from the cache if possible.</summary>
    public static short[] ReadOrMake(params SynthSound[] sounds)
    {
        var path = sounds[0].Path;
        short[]? samples = null;
        try
        {
            var file = Path.Combine(folder.Value, path + ".wav");
            var cached = Read(file, sounds.Sum(FrameCount));
            if (cached != null) return cached;
            samples = Make(sounds);
            Write(file, samples, sounds[0].Rate);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            MainThread.Post(() => Log.Warning($"The sound {path} is not kept, and made anew at the next start: {exception.Message}"));
        }
        return samples ?? Make(sounds); // null if reading failed
    }

    /// <summary>Deletes the sounds of another build. If one of them is open in another program, a later start tries again.</summary>
    static void TryDelete(DirectoryInfo build)
    {
        try
        {
            build.Delete(recursive: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException) { }
    }

    // ---- synthesis ----

    /// <summary>
    /// Returns 1 if every synthesised frame is kept, and 2 if only every other frame is. See <see cref="SynthSound.Rate"/>.
    /// </summary>
    static int FrameStep(SynthSound sound) => Signal.Rate / sound.Rate;

    static int FrameCount(SynthSound sound) => Signal.SampleCount(sound.Seconds) / FrameStep(sound);

    internal static short[] Make(SynthSound[] sounds)
    {
        using var oneAtATime = sounds[0].Kind == Kind.Music ? musicLock.EnterScope() : default;
        var samples = new short[sounds.Sum(FrameCount) * Channels];
        var position = 0;
        foreach (var sound in sounds)
        {
            var source = sound.Make();
            var sourceStep = FrameStep(sound) * Channels;
            for (var frame = 0; frame < FrameCount(sound); frame++)
            {
                samples[position] = source[frame * sourceStep];
                samples[position + 1] = source[frame * sourceStep + 1];
                position += Channels;
            }
            if (sound.Kind == Kind.Music)
                GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false); // frees the hundred megabytes of this verse
        }
        if (sounds.Length > 1) CrossfadeVerses(samples, sounds);
        return samples;
    }

    /// <summary>
    /// Prevents a click between verses. Each verse is synthesised as a loop, so its beginning continues its own end, not that of the
    /// previous verse. Therefore the last tenth of a second of each verse fades into the end of the next one.
    /// </summary>
    static void CrossfadeVerses(short[] samples, SynthSound[] verses)
    {
        var fadeLength = Channels * verses[0].Rate / 10;
        var verseEnds = new List<int>(); // indices into the samples
        foreach (var verse in verses) verseEnds.Add(verseEnds.LastOrDefault() + Channels * FrameCount(verse));
        var endings = verseEnds.ConvertAll(end => samples[(end - fadeLength)..end]); // copies, because the loop overwrites the samples
        for (var verse = 0; verse < verses.Length; verse++)
        {
            var start = verseEnds[verse] - fadeLength;
            var ending = endings[verse];
            var nextEnding = endings[(verse + 1) % verses.Length];
            for (var i = 0; i < fadeLength; i++)
                samples[start + i] = (short)float.Lerp(ending[i], nextEnding[i], i / (float)fadeLength);
        }
    }

    // ---- files ----

    /// <summary>Returns null if the file is missing or incomplete.</summary>
    static short[]? Read(string file, int frames)
    {
        if (!File.Exists(file) || new FileInfo(file).Length != HeaderBytes + frames * BytesPerFrame) return null;
        using var stream = File.OpenRead(file);
        stream.Position = HeaderBytes;
        var samples = new short[frames * Channels];
        stream.ReadExactly(MemoryMarshal.AsBytes(samples.AsSpan()));
        return samples;
    }

    static void Write(string file, short[] samples, int rate)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var writer = new BinaryWriter(File.Create(file));
        var bytes = MemoryMarshal.AsBytes(samples.AsSpan());
        writer.Write("RIFF"u8);
        writer.Write(HeaderBytes - 8 + bytes.Length); // size of everything that follows
        writer.Write("WAVEfmt "u8);
        writer.Write(16); // size of the format block
        writer.Write((short)1); // uncompressed
        writer.Write((short)Channels);
        writer.Write(rate);
        writer.Write(rate * BytesPerFrame);
        writer.Write((short)BytesPerFrame);
        writer.Write((short)16); // bits per sample
        writer.Write("data"u8);
        writer.Write(bytes.Length);
        writer.Write(bytes);
    }
}
