using Content;
using Engine;
using Engine.Window;

namespace Launcher;

/// <summary>One run of the program, from the open window to the closed one.</summary>
sealed class Session(Options options)
{
    public void Run()
    {
        if (options.DataFolder != null) DataFolder.Path = options.DataFolder;
        if (options.Clock is { } start) WallClock.Source = () => start.AddSeconds(Time.Real);
        GameContent.Register();
        using var window = new GameWindow("渔村", options.WindowSize) { Speed = options.Speed };
        if (Scenes.Exists("maingame")) Scenes.Load("maingame");
        for (var frame = 0; window.IsOpen && frame != options.Frames; frame++) Frame(window);
        if (options.Shot != null) window.SavePicture(options.Shot);
    }

    void Frame(GameWindow window)
    {
        if (options.HasFixedStep) window.Frame(1.0 / Time.FramesPerSecond);
        else window.Frame();
    }
}
