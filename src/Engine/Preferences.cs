using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Stores strings and integers by key, in one file of the data folder. A change is visible immediately, but reaches the disk only with the
/// next save. Each save replaces the whole file and keeps the previous one as a backup, so that one of them is intact even after a crash. A
/// file that was edited outside the game fails its checksum and counts as damaged.
/// </summary>
public static class Preferences
{
    static readonly JsonSerializerOptions readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, WriteIndented = true };

    static Dictionary<string, object> entries = [];

    /// <summary>The data folder from which <see cref="entries"/> were read.</summary>
    static string? loadedFolder;

    /// <summary>Error message of the last save, or null if it succeeded.</summary>
    static string? lastFailure;

    static bool isDamaged;

    /// <summary>Whether the file on the disk can be read. A damaged one must not become the backup.</summary>
    static bool isFileIntact;

    /// <summary>The latest write. Writes run in the background, one after the other. The result is an error message, or null.</summary>
    static Task<string?> writing = Task.FromResult<string?>(null);

    static Preferences() => AppDomain.CurrentDomain.ProcessExit += (_, _) => FinishWriting();

    public static string FilePath => Path.Combine(DataFolder.Path, "preferences.txt");
    public static string PreviousFilePath => BackupOf(FilePath);

    /// <summary>
    /// Whether neither the file nor its backup can be read, although at least one of them exists. While this is true nothing is saved, so
    /// that the player's data can still be rescued. Set it to false once the data has been recovered from elsewhere or given up.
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

    /// <summary>Returns the string under the key, or the fallback if there is none or the key holds a number.</summary>
    [return: NotNullIfNotNull(nameof(fallback))]
    public static string? GetString(string key, string? fallback = "") => Entries.GetValueOrDefault(key) as string ?? fallback;

    /// <summary>Returns the number under the key, or the fallback if there is none or the key holds a string.</summary>
    public static int GetInt(string key, int fallback = 0) => Entries.GetValueOrDefault(key) as int? ?? fallback;

    public static void SetString(string key, string value) => Entries[key] = value;
    public static void SetInt(string key, int value) => Entries[key] = value;
    public static void DeleteKey(string key) => Entries.Remove(key);

    public static void DeleteAll()
    {
        Entries.Clear();
        isDamaged = false;
    }

    /// <summary>
    /// Writes all entries to the disk before it returns. Returns false if nothing could be written; the entries stay in memory,
    /// and the next save tries again.
    /// </summary>
    public static bool Save()
    {
        if (IsDamaged) return false;
        var failure = StartWriting().Result;
        LogFailureOnce(failure);
        return failure == null;
    }

    /// <summary>Writes all entries to the disk in the background. The program does not exit before that is done.</summary>
    /// <param name="onRefused">runs on the main thread if the file could not be written</param>
    public static void SaveInBackground(Action? onRefused = null)
    {
        if (IsDamaged) return;
        StartWriting(failure => MainThread.Post(() =>
        {
            LogFailureOnce(failure);
            if (failure != null) onRefused?.Invoke();
        }));
    }

    public static bool IsWriting => !writing.IsCompleted;

    public static void FinishWriting() => writing.Wait();

    static Task<string?> StartWriting(Action<string?>? onWritten = null)
    {
        var file = FilePath;
        var copy = new Dictionary<string, object>(Entries); // the entries may change before the write begins
        writing = writing.ContinueWith(_ =>
        {
            var failure = Write(file, copy);
            onWritten?.Invoke(failure);
            return failure;
        });
        return writing;
    }

    /// <summary>Logs a failed save, but not again while the next ones fail in the same way.</summary>
    static void LogFailureOnce(string? failure)
    {
        if (failure != null && failure != lastFailure) Log.Error(failure);
        lastFailure = failure;
    }

    /// <summary>Returns an error message, or null if the file was written.</summary>
    static string? Write(string file, Dictionary<string, object> entriesToWrite)
    {
        try
        {
            var content = JsonSerializer.Serialize(entriesToWrite, readable);
            SafeFile.Write(file, Checksum(content) + "\n" + content, keepOldAs: isFileIntact ? BackupOf(file) : null);
            isFileIntact = true;
            return null;
        }
        catch (Exception exception)
        {
            return $"{file} could not be written: {exception.Message}";
        }
    }

    /// <summary>Reads the file, or else its backup, on first use and whenever the data folder has changed.</summary>
    static void LoadOnce()
    {
        if (loadedFolder == DataFolder.Path) return;
        FinishWriting();
        loadedFolder = DataFolder.Path;
        isFileIntact = TryRead(FilePath, out entries);
        var isBackupLoaded = !isFileIntact && TryRead(PreviousFilePath, out entries);
        var isNothingLoaded = !isFileIntact && !isBackupLoaded;
        isDamaged = isNothingLoaded && (File.Exists(FilePath) || File.Exists(PreviousFilePath)); // without any file the game is new
        if (isDamaged) Log.Error($"{FilePath} is damaged, and so is the file before it.");
        else if (isBackupLoaded && entries.Count > 0) Log.Warning($"{FilePath} is damaged or missing. Going on with the file before it.");
    }

    /// <summary>Reads a file whose first line is the checksum of the JSON below it. Returns false if it is missing or damaged.</summary>
    static bool TryRead(string file, out Dictionary<string, object> found)
    {
        found = [];
        try
        {
            var text = File.ReadAllText(file);
            var content = text[(text.IndexOf('\n') + 1)..];
            if (text != Checksum(content) + "\n" + content) return false;
            // each value is a whole number or a string, because nothing else can be set
            foreach (var entry in JsonDocument.Parse(content).RootElement.EnumerateObject())
                found[entry.Name] = entry.Value.ValueKind == JsonValueKind.Number ? entry.Value.GetInt32() : entry.Value.GetString()!;
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    static string BackupOf(string file) => file + ".bak";

    static string Checksum(string content) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(content)));
}
