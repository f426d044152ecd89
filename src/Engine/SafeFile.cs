using System.Text;

namespace Engine;

/// <summary>Writes files that hold either the old text or the whole new one, also after a crash or a power cut.</summary>
public static class SafeFile
{
    /// <summary>The old file stays under the name <paramref name="keepOldAs"/>, if one is given.</summary>
    public static void Write(string path, string text, string? keepOldAs = null)
    {
        var fresh = Path.ChangeExtension(path, ".tmp");
        foreach (var file in new[] { fresh, path, keepOldAs }) MakeRoom(file);
        using (var stream = File.Create(fresh))
        {
            stream.Write(Encoding.UTF8.GetBytes(text));
            stream.Flush(flushToDisk: true);
        }
        if (keepOldAs != null && File.Exists(path)) File.Replace(fresh, path, keepOldAs);
        else File.Move(fresh, path, overwrite: true);
    }

    /// <summary>A folder in the place of a file goes aside.</summary>
    public static void MakeRoom(string? file)
    {
        if (Directory.Exists(file)) PutAside(file);
    }

    /// <summary>Makes the folder. A file in its place goes aside.</summary>
    public static void MakeFolder(string path)
    {
        if (File.Exists(path)) PutAside(path);
        Directory.CreateDirectory(path);
    }

    /// <summary>Nothing is lost: it lies beside its old place, under a free name.</summary>
    static void PutAside(string path)
    {
        var number = 1;
        while (Path.Exists($"{path}.{number}")) number++;
        Directory.Move(path, $"{path}.{number}");
        MainThread.Post(() => Log.Warning($"{path} was in the way, its content is in {path}.{number} now."));
    }
}
