namespace Game.Tests.OldQuarter;

/// <summary>A test of an old game, played on the screen from the board of signs on.</summary>
public abstract class OldQuarterTest : NewGameTest
{
    protected OldQuarterTest()
    {
        XSceneLoader.SetTransitionScene(XGameConsts.TransitionScene);
        XMainGame.BackToMain();
        Seconds(4);
    }

    protected static string Place => XMainGameNew.Instance.CurrentScene;
    protected static MainUi Signs => Stage.Find<MainUi>()!;

    /// <summary>Taps a button that leads to another scene.</summary>
    protected static void Follow(Button button)
    {
        Testing.Player.Tap(button);
        Seconds(4);
    }
}
