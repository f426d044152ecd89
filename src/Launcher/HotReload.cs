using System.Reflection.Metadata;
using Engine;

[assembly: MetadataUpdateHandler(typeof(Launcher.HotReload))]

namespace Launcher;

/// <summary>Rebuilds the panel, model or scene that --show displays, whenever "dotnet watch" has loaded changed code.</summary>
static class HotReload
{
    /// <summary>Null while the whole game runs.</summary>
    public static string? ShownPath { get; set; }

    /// <summary>Called on another thread after each change.</summary>
    static void UpdateApplication(Type[]? changedTypes)
    {
        if (ShownPath is not { } path) return;
        MainThread.Post(() =>
        {
            Resources.Unload();
            Showcase.Open(path);
        });
    }
}
