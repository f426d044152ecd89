namespace Game.Progress.Tutorial;

/// <summary>The animations of the curtain that hides a change of scene, see <see cref="XCutSceneUi"/>.</summary>
public enum Curtain
{
    /// <summary>Covers the screen at first and then uncovers it.</summary>
    Open,

    /// <summary>Closes in a circle around an object of the scene.</summary>
    CloseIris,

    /// <summary>Covers the screen. Used when there is no object to close around.</summary>
    CloseFade,
}
