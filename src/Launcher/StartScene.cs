using Engine;
using Game.Core;
using Game.Start;
using Game.Ui;

namespace Launcher;

/// <summary>The first scene: it starts the game, unless the same saved game is being played already.</summary>
static class StartScene
{
    const string Name = "start";

    public static void Open(Options options)
    {
        Scenes.Register(Name, DataFolder.TryHold() ? () => StartGame(options) : SayThatItRuns);
        Scenes.Load(Name);
    }

    static void StartGame(Options options)
    {
        var main = new SceneObject("XMain").Add<XMain>();
        main.Use(GameSettings.Current);
        main.GuideOn = options.HasTutorial;
        main.GmConsoleEnabled = options.HasConsole;
        main.FpsLabelOn = options.HasFrameRate;
        if (options.Show != null) main.FirstScene = options.Show;
    }

    static void SayThatItRuns() => XTipTempUi.Tell("游戏已在运行", Stage.Quit);
}
