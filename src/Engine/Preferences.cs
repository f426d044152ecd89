using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Texts and whole numbers by key, kept in one file of the data folder. A change is seen at once and outlives the program
/// after the next save. The file is always replaced whole and the one before it is kept, so that one of the two can be
/// read whatever happens while it is written.
/// </summary>
public static class Preferences
{
    sealed record State(long Number, string File, Dictionary<string, object> Entries);

    static readonly JsonSerializerOptions readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, WriteIndented = true };
    static readonly Lock disk = new();

    static Dictionary<string, object> entries = [];
    static string? loadedFile;
    static bool isDamaged, fileIsGood;
    static long lastState, lastWritten;

    public static string FilePath => Path.Combine(DataFolder.Path, "preferences.txt");
    public static string PreviousFilePath => Previous(FilePath);

    /// <summary>
    /// There is a file, but neither it nor the one before it can be read. They are left as they are, so nothing is saved,
    /// until somebody who has their content from elsewhere, or gives it up, sets this to false.
    /// </summary>
    public static bool IsDamaged
    {
        get
        {
            LoadOnce();
            return isDamaged;
        }
        set => isDamaged = value;
    }

    static Dictionary<string, object> Entries
    {
        get
        {
            LoadOnce();
            return entries;
        }
    }

    public static bool HasKey(string key) => Entries.ContainsKey(key);

    /// <summary>The text under the key; the fallback when there is none or when the key holds a number.</summary>
    [return: NotNullIfNotNull(nameof(fallback))]
    public static string? GetString(string key, string? fallback = "") => Entries.GetValueOrDefault(key) as string ?? fallback;

    /// <summary>The number under the key; the fallback when there is none or when the key holds a text.</summary>
    public static int GetInt(string key, int fallback = 0) => Entries.GetValueOrDefault(key) as int? ?? fallback;

    public static void SetString(string key, string value) => Entries[key] = value;
    public static void SetInt(string key, int value) => Entries[key] = value;
    public static void DeleteKey(string key) => Entries.Remove(key);

    public static void DeleteAll()
    {
        Entries.Clear();
        isDamaged = false;
    }

    /// <summary>Makes all changes last. False when the disk refused them; they are still there and the next save tries again.</summary>
    public static bool Save() => !IsDamaged && Report(Write(Snapshot()));

    /// <summary>The same beside the running frames, for saves that nobody waits for.</summary>
    public static void SaveInBackground()
    {
        if (IsDamaged) return;
        var state = Snapshot();
        MainThread.RunInBackground(() => Write(state), failure => Report(failure));
    }

    static State Snapshot() => new(++lastState, FilePath, new(Entries));

    static bool Report(string? failure)
    {
        if (failure != null) Log.Error(failure);
        return failure == null;
    }

    /// <summary>Returns what went wrong, or null.</summary>
    static string? Write(State state)
    {
        lock (disk)
        {
            if (state.Number < lastWritten) return null;
            try
            {
                var content = JsonSerializer.Serialize(state.Entries, readable);
                SafeFile.Write(state.File, Checksum(content) + "\n" + content, keepOldAs: fileIsGood ? Previous(state.File) : null);
                fileIsGood = true;
                lastWritten = state.Number;
                return null;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                return $"{state.File} could not be written: {exception.Message}";
            }
        }
    }

    static void LoadOnce()
    {
        if (loadedFile == FilePath) return;
        loadedFile = FilePath;
        fileIsGood = TryRead(FilePath, out entries);
        isDamaged = !fileIsGood && !TryRead(PreviousFilePath, out entries) && (File.Exists(FilePath) || File.Exists(PreviousFilePath));
        if (isDamaged) Log.Error($"{FilePath} is damaged, and so is the file before it.");
        else if (!fileIsGood && entries.Count > 0) Log.Warning($"{FilePath} is damaged or missing. Going on with the file before it.");
    }

    static bool TryRead(string file, out Dictionary<string, object> found)
    {
        found = [];
        try
        {
            var text = File.ReadAllText(file);
            var content = text[(text.IndexOf('\n') + 1)..];
            if (text != Checksum(content) + "\n" + content) return false;
            foreach (var entry in JsonDocument.Parse(content).RootElement.EnumerateObject())
                found[entry.Name] = entry.Value.ValueKind == JsonValueKind.Number ? entry.Value.GetInt32() : entry.Value.GetString()!;
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    static string Previous(string file) => file + ".bak";

    static string Checksum(string content) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(content)));
}
