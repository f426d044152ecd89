using System.Text.Encodings.Web;
using System.Text.Json;

namespace Game.Save;

/// <summary>The whole save as one file, to be sent away or brought back.</summary>
public sealed partial class SaveStore
{
    static readonly JsonSerializerOptions readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, WriteIndented = true };

    string? importedFile;

    public void ExportJsonFile(string path) => File.WriteAllText(path, JsonSerializer.Serialize(Cache, readable));

    /// <summary>
    /// Takes over the values of a file. The next load uses them and then puts the file aside, so that it counts only once. -1
    /// when there is no such file or it is no save.
    /// </summary>
    public int ImportJsonFile(string path)
    {
        if (!File.Exists(path)) return -1;
        importedFile = path;
        try
        {
            foreach (var (key, value) in JsonSerializer.Deserialize<Dictionary<string, string?>>(File.ReadAllText(path)) ?? [])
                if (IsFileName(key)) SetString(key, value);
                else Log.Warning($"{path}: left out \"{key}\", which cannot be a key.");
            return 0;
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} is not used, it is no save: {exception.Message}");
            PutImportAside("bad");
            return -1;
        }
    }

    /// <summary>No game could be loaded with the values of the file.</summary>
    void DropImport()
    {
        Cache.Clear();
        PutImportAside("bad");
    }

    /// <summary>Before the file goes, both copies hold what came from it.</summary>
    void FinishImport()
    {
        if (importedFile != null && PrefsSlot.Flush() == 0 && FileSlot.Flush() == 0) PutImportAside("imported");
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
            Log.Error($"{file} could not be renamed and will be used again at the next start: {exception.Message}");
        }
    }

    /// <summary>A key names a file of the backup, so it must be a file name on every system.</summary>
    static bool IsFileName(string key) =>
        key is not ("" or "." or "..") && !key.Any(letter => char.IsControl(letter) || "/\\:*?\"<>|".Contains(letter));
}
