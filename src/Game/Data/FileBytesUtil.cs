namespace Game.Data;

/// <summary>Whole files at once. Writing a text makes its folder too.</summary>
[Unreached]
public static class FileBytesUtil
{
    public static void DeleteIfExists(string path)
    {
        if (File.Exists(path)) File.Delete(path);
    }

    public static byte[] ReadAllBytes(string path) => File.ReadAllBytes(path);
    public static string ReadAllText(string path) => File.ReadAllText(path);
    public static void Move(string from, string to) => File.Move(from, to);

    public static void WriteBytes(string path, byte[] bytes) => File.WriteAllBytes(path, bytes);
    public static void AppendBytes(string path, byte[] bytes) => File.AppendAllBytes(path, bytes);
    public static void WriteText(string path, string text) => File.WriteAllText(InFolder(path), text);
    public static void AppendText(string path, string text) => File.AppendAllText(InFolder(path), text);

    static string InFolder(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        return path;
    }
}
