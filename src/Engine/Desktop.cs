namespace Engine;

/// <summary>What the system around the window does for the game. Without a window it is remembered only.</summary>
public static class Desktop
{
    static string clipboard = "";

    public static Func<string> ReadClipboard { get; set; } = () => clipboard;
    public static Action<string> WriteClipboard { get; set; } = text => clipboard = text;
    public static Action<Uri> OpenPage { get; set; } = page => Log.Info($"Would open {page}");
}
