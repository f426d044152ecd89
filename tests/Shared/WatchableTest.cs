using Engine;
using Engine.Window;

namespace Testing;

/// <summary>A test with things on stage. WATCH=FILE shows it in a window, and leaves a picture of its last frame in the file.</summary>
public abstract class WatchableTest : IDisposable
{
    static readonly string? picture = Environment.GetEnvironmentVariable("WATCH");

    readonly GameWindow? window;

    protected WatchableTest()
    {
        if (picture == null) return;
        window = new GameWindow(GetType().Name, (Screen.Width / 2, Screen.Height / 2));
        Stage.Watcher = window.Show;
    }

    public virtual void Dispose()
    {
        window?.SavePng(picture!);
        Stage.Watcher = null;
        Stage.Clear();
        window?.Dispose();
    }
}
