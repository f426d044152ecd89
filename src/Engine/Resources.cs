namespace Engine;

/// <summary>A file of the game, as it stands on the disk.</summary>
public sealed class RawFile(byte[] bytes)
{
    public byte[] Bytes { get; } = bytes;
    public string Text => System.Text.Encoding.UTF8.GetString(Bytes);
}

/// <summary>
/// Everything the game asks for by path: templates, pictures, sounds, files. A path has no extension and is exact to
/// the letter. Each thing is made when first asked for, and then shared.
/// </summary>
public static class Resources
{
    static readonly Dictionary<(Type, string), object?> loaded = [];
    static readonly Dictionary<(Type, string), Func<object?>> makers = [];
    static readonly Dictionary<(Type, string), Func<string, object?>> folders = [];

    /// <summary>The folder with the files that belong to the game.</summary>
    public static string Files { get; set; } = Path.Combine(AppContext.BaseDirectory, "resources");

    public static void Register<T>(string path, Func<T?> make) where T : class => makers[(typeof(T), path)] = make;

    /// <summary>Everything directly under a folder comes from one recipe, which gets the last part of the path.</summary>
    public static void RegisterFolder<T>(string folder, Func<string, T?> make) where T : class =>
        folders[(typeof(T), folder)] = make;

    public static bool Exists<T>(string path) where T : class => Maker<T>(path) != null;

    /// <summary>The paths of one kind that have a recipe of their own.</summary>
    public static IEnumerable<string> Paths<T>() where T : class =>
        makers.Keys.Where(key => key.Item1 == typeof(T)).Select(key => key.Item2);

    public static T? Load<T>(string path) where T : class
    {
        var key = (typeof(T), path);
        if (loaded.TryGetValue(key, out var known)) return (T?)known;
        var thing = Maker<T>(path)?.Invoke();
        if (thing == null) Log.Error($"There is no {typeof(T).Name} at \"{path}\".");
        loaded[key] = thing;
        return (T?)thing;
    }

    static Func<object?>? Maker<T>(string path) where T : class
    {
        if (makers.TryGetValue((typeof(T), path), out var make)) return make;
        var slash = path.LastIndexOf('/');
        if (slash >= 0 && folders.TryGetValue((typeof(T), path[..slash]), out var folder)) return () => folder(path[(slash + 1)..]);
        return typeof(T) == typeof(RawFile) && FindFile(path) is { } file ? () => new RawFile(File.ReadAllBytes(file)) : null;
    }

    static string? FindFile(string path)
    {
        var full = Path.Combine(Files, path);
        var folder = Path.GetDirectoryName(full)!;
        return !Directory.Exists(folder) ? null : Directory.EnumerateFiles(folder)
            .FirstOrDefault(file => Path.GetFileNameWithoutExtension(file) == Path.GetFileName(full));
    }

    /// <summary>Forgets what was made, not how it is made.</summary>
    public static void Unload() => loaded.Clear();
}
