using System.Text;

namespace Engine;

/// <summary>Writes files that hold either the old text or the whole new one, also after a crash or a power cut.</summary>
public static class SafeFile
{
    /// <summary>The old file stays under the name <paramref name="keepOldAs"/>, if one is given.</summary>
    public static void Write(string path, string text, string? keepOldAs = null)
    {
        var fresh = Path.ChangeExtension(path, ".tmp");
        using (var stream = File.Create(fresh))
        {
            stream.Write(Encoding.UTF8.GetBytes(text));
            stream.Flush(flushToDisk: true);
        }
        if (keepOldAs != null && File.Exists(path)) File.Replace(fresh, path, keepOldAs);
        else File.Move(fresh, path, overwrite: true);
    }
}
