namespace Game.Tests.OldQuarter;

/// <summary>
/// Base class of the tests that play the small games of the old quarter on the screen. They start in the menu of these games.
/// </summary>
public abstract class OldQuarterTest : NewGameTest
{
    protected OldQuarterTest()
    {
        XSceneLoader.SetTransitionScene(XGameConsts.TransitionScene);
        XMainGame.BackToMain();
        Seconds(4);
    }

    protected static string CurrentScene => XMainGameNew.Instance.CurrentScene;
    protected static MainUi Menu => Stage.Find<MainUi>()!;

    /// <summary>Taps a button that leads to another scene, and waits until that scene is open.</summary>
    protected static void TapAndChangeScene(Button button)
    {
        Testing.Player.Tap(button);
        Seconds(4);
    }
}
