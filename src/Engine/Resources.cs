namespace Engine;

/// <summary>The content of a file, as bytes or as UTF-8 text.</summary>
public sealed class RawFile(byte[] bytes)
{
    public byte[] Bytes { get; } = bytes;
    public string Text => System.Text.Encoding.UTF8.GetString(Bytes);
}

/// <summary>
/// Templates, pictures, sounds and files of the game, by type and path. Paths are case-sensitive and have no extension. Each
/// resource is created when it is first loaded, and shared from then on.
/// </summary>
public static class Resources
{
    /// <summary>Contains null for a path without a resource, so that the error is logged only once.</summary>
    static readonly Dictionary<(Type, string), object?> loaded = [];

    static readonly Dictionary<(Type, string), Func<object?>> factories = [];
    static readonly Dictionary<(Type, string), Func<string, object?>> folderFactories = [];

    /// <summary>The folder with the files that come with the game.</summary>
    public static string FilesFolder { get; set; } = Path.Combine(AppContext.BaseDirectory, "resources");

    public static void Register<T>(string path, Func<T?> make) where T : class => factories[(typeof(T), path)] = make;

    /// <summary>Registers one function for everything directly under a folder. The function gets the last part of the path.</summary>
    public static void RegisterFolder<T>(string folder, Func<string, T?> make) where T : class =>
        folderFactories[(typeof(T), folder)] = make;

    /// <summary>Whether the path is registered or is a file. True for every path in a folder of <see cref="RegisterFolder"/>.</summary>
    public static bool Exists<T>(string path) where T : class => FindFactory<T>(path) != null;

    /// <summary>All paths that were registered one by one, not through <see cref="RegisterFolder"/>.</summary>
    public static IEnumerable<string> Paths<T>() where T : class =>
        factories.Keys.Where(key => key.Item1 == typeof(T)).Select(key => key.Item2);

    /// <summary>Returns the resource, or logs an error and returns null if there is none.</summary>
    public static T? Load<T>(string path) where T : class
    {
        var key = (typeof(T), path);
        if (loaded.TryGetValue(key, out var known)) return (T?)known;
        var resource = FindFactory<T>(path)?.Invoke();
        if (resource == null) Log.Error($"There is no {typeof(T).Name} at \"{path}\".");
        loaded[key] = resource;
        return (T?)resource;
    }

    /// <summary>Returns the function that creates the resource, or null if there is none.</summary>
    static Func<object?>? FindFactory<T>(string path) where T : class
    {
        if (factories.TryGetValue((typeof(T), path), out var factory)) return factory;

        // in a registered folder
        var slash = path.LastIndexOf('/');
        if (slash >= 0 && folderFactories.TryGetValue((typeof(T), path[..slash]), out var folderFactory))
            return () => folderFactory(path[(slash + 1)..]);

        // on the disk, where only raw files are read
        if (typeof(T) != typeof(RawFile)) return null;
        var file = FindFile(path);
        return file == null ? null : () => new RawFile(File.ReadAllBytes(file));
    }

    /// <summary>Returns the file with this path and any extension, or null.</summary>
    static string? FindFile(string path)
    {
        var fullPath = Path.Combine(FilesFolder, path);
        var folder = Path.GetDirectoryName(fullPath)!;
        if (!Directory.Exists(folder)) return null;
        var name = Path.GetFileName(fullPath);
        return Directory.EnumerateFiles(folder).FirstOrDefault(file => Path.GetFileNameWithoutExtension(file) == name);
    }

    /// <summary>Drops all loaded resources. They stay registered, and are created again when needed.</summary>
    public static void Unload() => loaded.Clear();
}
