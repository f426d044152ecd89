using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Texts and whole numbers by key, kept in one file of the data folder. A change is seen at once and outlives the program
/// after the next save. The file is always replaced whole and the one before it is kept, so that one of the two can be
/// read whatever happens while it is written. A file that was changed by anybody else counts as damaged.
/// </summary>
public static class Preferences
{
    static readonly JsonSerializerOptions readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, WriteIndented = true };

    static Dictionary<string, object> entries = [];
    static string? loadedFolder, lastFailure;
    static bool isDamaged;

    /// <summary>What was saved last can be read again.</summary>
    static bool isFileGood;

    /// <summary>The newest of the writes, which run one after the other. Its result is what went wrong, or null.</summary>
    static Task<string?> writing = Task.FromResult<string?>(null);

    static Preferences() => AppDomain.CurrentDomain.ProcessExit += (_, _) => FinishWriting();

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
    public static bool Save() => !IsDamaged && Report(StartWriting().Result);

    /// <summary>The same beside the running frames. The program does not end before it is done.</summary>
    public static void SaveInBackground(Action? onRefused = null)
    {
        if (!IsDamaged) StartWriting(failure => MainThread.Post(() =>
        {
            if (!Report(failure)) onRefused?.Invoke();
        }));
    }

    public static bool IsWriting => !writing.IsCompleted;

    public static void FinishWriting() => writing.Wait();

    static Task<string?> StartWriting(Action<string?>? then = null)
    {
        var (file, state) = (FilePath, new Dictionary<string, object>(Entries));
        return writing = writing.ContinueWith(_ =>
        {
            var failure = Write(file, state);
            then?.Invoke(failure);
            return failure;
        });
    }

    /// <summary>A disk that goes on refusing is reported once.</summary>
    static bool Report(string? failure)
    {
        if (failure != null && failure != lastFailure) Log.Error(failure);
        lastFailure = failure;
        return failure == null;
    }

    static string? Write(string file, Dictionary<string, object> state)
    {
        try
        {
            var content = JsonSerializer.Serialize(state, readable);
            SafeFile.Write(file, Checksum(content) + "\n" + content, keepOldAs: isFileGood ? Previous(file) : null);
            isFileGood = true;
            return null;
        }
        catch (Exception exception)
        {
            return $"{file} could not be written: {exception.Message}";
        }
    }

    static void LoadOnce()
    {
        if (loadedFolder == DataFolder.Path) return;
        FinishWriting();
        loadedFolder = DataFolder.Path;
        isFileGood = TryRead(FilePath, out entries);
        isDamaged = !isFileGood && !TryRead(PreviousFilePath, out entries) && (File.Exists(FilePath) || File.Exists(PreviousFilePath));
        if (isDamaged) Log.Error($"{FilePath} is damaged, and so is the file before it.");
        else if (!isFileGood && entries.Count > 0) Log.Warning($"{FilePath} is damaged or missing. Going on with the file before it.");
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
