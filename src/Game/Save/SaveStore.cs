using System.Diagnostics.CodeAnalysis;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Game.Save;

/// <summary>
/// The saved state of the game: texts by key. It works on a cache; two copies on the disk are written from it, each on its
/// own timer. A start reads the newer copy, and the other one when that cannot be read.
/// </summary>
public sealed class SaveStore
{
    static readonly JsonSerializerOptions readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, WriteIndented = true };
    static SaveStore? instance;

    long newestSaveTime;
    string? importedFile;
    bool isLoading;

    public static SaveStore Instance
    {
        get => instance ??= new();
        internal set => instance = value;
    }

    public SaveStore() => Init();

    /// <summary>All that was set or read in this run. A deleted key stays, without a value.</summary>
    public Dictionary<string, string?> Cache { get; } = [];

    public PrefsSaveSlot PrefsSlot { get; private set; }
    public BackupFileSaveSlot FileSlot { get; private set; }

    /// <summary>Answers for keys that are not in the cache.</summary>
    public SaveSlotBase ReadSlot { get; private set; }

    /// <summary>Saves what the rules have changed in their records only. Runs before each timed flush.</summary>
    public Action? SaveRecords { get; set; }

    [MemberNotNull(nameof(PrefsSlot), nameof(FileSlot), nameof(ReadSlot))]
    public void Init()
    {
        ReadSlot = PrefsSlot = new();
        FileSlot = new();
    }

    // ---- values ----

    [return: NotNullIfNotNull(nameof(fallback))]
    public string? GetString(string key, string? fallback = "")
    {
        if (Cache.TryGetValue(key, out var value)) return value ?? fallback;
        if (ReadSlot.ReadValue(key, out value) != 0 && isLoading) throw new IOException($"The saved \"{key}\" cannot be read.");
        if (value != null) Cache[key] = value;
        return value ?? fallback;
    }

    public void SetString(string key, string? value)
    {
        Cache[key] = value;
        PrefsSlot.CancelDeleteKey(key);
        FileSlot.CancelDeleteKey(key);
    }

    public int GetInt(string key, int fallback = 0) => SavedText.TryReadInt(GetString(key)) ?? fallback;
    public void SetInt(string key, int value) => SetString(key, SavedText.Write(value));

    public long GetLong(string key, long fallback = 0) => SavedText.TryReadLong(GetString(key)) ?? fallback;
    public void SetLong(string key, long value) => SetString(key, SavedText.Write(value));

    /// <summary>None when nothing is saved under the key.</summary>
    public List<T>? GetList<T>(string key)
    {
        if (GetString(key, null) is not { } text) return null;
        var list = new PackedList<T>();
        list.Parse(text, "|");
        return list.Items;
    }

    public void SetList<T>(string key, List<T> list) => SetString(key, new PackedList<T>(list).Join("|"));

    /// <summary>None when nothing is saved under the key.</summary>
    public Dictionary<TKey, TValue>? GetDictionary<TKey, TValue>(string key) where TKey : notnull =>
        GetString(key, null) is { } text ? new PackedDictionary<TKey, TValue>(text).Entries : null;

    public void SetDictionary<TKey, TValue>(string key, Dictionary<TKey, TValue> dictionary) where TKey : notnull =>
        SetString(key, new PackedDictionary<TKey, TValue>(dictionary).Pack());

    public void DeleteKey(string key)
    {
        if (Cache.ContainsKey(key)) Cache[key] = null;
        PrefsSlot.DeleteKey(key);
        FileSlot.DeleteKey(key);
    }

    // ---- copies ----

    /// <summary>Forgets everything, on the disk too, and the settings with it.</summary>
    public void Clear()
    {
        Cache.Clear();
        PrefsSlot.Clear();
        FileSlot.Clear();
    }

    /// <summary>Puts the save on the disk at once, for moments after which the game may end.</summary>
    public void Flush() => PrefsSlot.Flush();

    /// <summary>
    /// Loads the saved game, or makes a new one when there is none. The loader returns 0 when it has loaded a game and throws
    /// when the save is damaged; then the half-loaded records are dropped. False when there is a save but no copy of it can be
    /// read: nothing is written then, so that it can still be rescued.
    /// </summary>
    public bool Load(Func<int> load, Action createNew, Action dropRecords)
    {
        var (prefsTime, fileTime) = (PrefsSlot.GetSaveTime(), FileSlot.GetSaveTime());
        newestSaveTime = Math.Max(prefsTime, fileTime);
        SaveSlotBase[] slots = prefsTime < fileTime ? [FileSlot, PrefsSlot] : [PrefsSlot, FileSlot];

        var isDamaged = false;
        if (!slots.Any(IsLoadedFrom))
        {
            if (isDamaged) return false;
            createNew();
            PrefsSlot.Flush();
        }
        Preferences.IsDamaged = false;
        FinishImport();
        PrefsSlot.StartAutoFlush();
        FileSlot.StartAutoFlush();
        return true;

        bool IsLoadedFrom(SaveSlotBase slot)
        {
            ReadSlot = slot;
            isLoading = true;
            try
            {
                return load() == 0;
            }
            catch (Exception exception)
            {
                Log.Exception(exception);
                Cache.Clear();
                dropRecords();
                if (importedFile != null)
                {
                    PutImportAside("bad");
                    return IsLoadedFrom(slot);
                }
                isDamaged = true;
                return false;
            }
            finally
            {
                isLoading = false;
            }
        }
    }

    /// <summary>
    /// For a save that cannot be read: keeps its files in the folder "save_old" and begins with an empty store. -1 when they
    /// could not be kept; then nothing has changed.
    /// </summary>
    public int StartOver()
    {
        try
        {
            KeepOldFiles();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The old save could not be copied, so it was left as it is: {exception.Message}");
            return -1;
        }
        Clear();
        PlayerProfile.SavePlayerId();
        return 0;
    }

    void KeepOldFiles()
    {
        var folder = Directory.CreateDirectory(Path.Combine(DataFolder.Path, "save_old", $"{WallClock.Now:yyyy-MM-dd_HH-mm-ss}")).FullName;
        var backups = Directory.CreateDirectory(Path.Combine(folder, Path.GetFileName(FileSlot.Folder))).FullName;
        Copy(new[] { Preferences.FilePath, Preferences.PreviousFilePath }.Where(File.Exists), folder);
        Copy(Directory.GetFiles(FileSlot.Folder), backups);

        static void Copy(IEnumerable<string> files, string folder)
        {
            foreach (var file in files) File.Copy(file, Path.Combine(folder, Path.GetFileName(file)), overwrite: true);
        }
    }

    /// <summary>Before a timed flush: an error in the rules must not keep the rest from the disk.</summary>
    internal void CollectChanges()
    {
        try
        {
            SaveRecords?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    /// <summary>The save time of the next flush: later than all before, also when the clock was set back.</summary>
    internal long NextSaveTime() => newestSaveTime = Math.Max(TimeUtil.NowMilliseconds, newestSaveTime + 1);

    // ---- the save as one file ----

    /// <summary>
    /// Takes over a save that was put into the data folder; the next load uses it and then puts the file aside. -1 when there
    /// is no such file or it cannot be read.
    /// </summary>
    public int ImportJsonFile(string path)
    {
        if (!File.Exists(path)) return -1;
        importedFile = path;
        try
        {
            var values = JsonSerializer.Deserialize<Dictionary<string, string?>>(File.ReadAllText(path)) ?? throw new JsonException("It is empty.");
            foreach (var (key, value) in values)
                if (IsFileName(key)) SetString(key, value);
                else Log.Warning($"{path}: left out \"{key}\", which is no key of a save.");
            return 0;
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} is no save: {exception.Message}");
            PutImportAside("bad");
            return -1;
        }
    }

    public void ExportJsonFile(string path) => File.WriteAllText(path, JsonSerializer.Serialize(Cache, readable));

    void FinishImport()
    {
        if (importedFile == null) return;
        if (PrefsSlot.Flush() == 0 & FileSlot.Flush() == 0) PutImportAside("imported");
    }

    void PutImportAside(string reason)
    {
        var file = importedFile!;
        importedFile = null;
        try
        {
            File.Move(file, Path.ChangeExtension(file, $".{reason}.json"), overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} could not be put aside and will be read again at the next start: {exception.Message}");
        }
    }

    /// <summary>Each key names a file of the backup, on every system.</summary>
    static bool IsFileName(string key) =>
        key is not ("" or "." or "..") && !key.Any(letter => char.IsControl(letter) || "/\\:*?\"<>|".Contains(letter));
}
