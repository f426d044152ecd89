namespace Engine;

/// <summary>Where everything is kept that must outlive the program: one folder for each user.</summary>
public static class DataFolder
{
    static string? path;

    public static string Path
    {
        get => path ??= Use(System.IO.Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
            "FishingVillage"));
        set => path = Use(value);
    }

    static string Use(string folder)
    {
        var full = System.IO.Path.GetFullPath(folder);
        Directory.CreateDirectory(full);
        return full;
    }
}
