using System.Text;

namespace Engine;

/// <summary>
/// Writes files so that they always hold either the complete old text or the complete new one, even after a crash or a power cut.
/// </summary>
public static class SafeFile
{
    /// <summary>Writes the text to a temporary file, which then replaces the old file in one step.</summary>
    /// <param name="keepOldAs">path under which the old file is kept; null: it is not kept</param>
    public static void Write(string path, string text, string? keepOldAs = null)
    {
        var temporary = Path.ChangeExtension(path, ".tmp");
        foreach (var file in new[] { temporary, path, keepOldAs }) MoveFolderAside(file); // folders with these names would be in the way
        using (var stream = File.Create(temporary))
        {
            stream.Write(Encoding.UTF8.GetBytes(text));
            stream.Flush(flushToDisk: true);
        }
        if (keepOldAs != null && File.Exists(path)) File.Replace(temporary, path, keepOldAs);
        else File.Move(temporary, path, overwrite: true);
    }

    /// <summary>Makes room for a new file: a folder with the same path is renamed.</summary>
    public static void MoveFolderAside(string? file)
    {
        if (Directory.Exists(file)) PutAside(file);
    }

    /// <summary>Creates a folder. If there is a file with its path, the file is renamed first.</summary>
    public static void MakeFolder(string path)
    {
        if (File.Exists(path)) PutAside(path);
        Directory.CreateDirectory(path);
    }

    /// <summary>Renames a file or folder by adding ".1", ".2" and so on, so that nothing is lost.</summary>
    static void PutAside(string path)
    {
        var number = 1;
        while (Path.Exists($"{path}.{number}")) number++;
        Directory.Move(path, $"{path}.{number}"); // works for files too
        // posted, because this may run on a background thread
        MainThread.Post(() => Log.Warning($"{path} was in the way, its content is in {path}.{number} now."));
    }
}
