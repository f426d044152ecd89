namespace Game.Progress.Tutorial;

/// <summary>Animations of <see cref="XCutSceneUi"/>, the curtain that hides a scene change.</summary>
public enum Curtain
{
    /// <summary>Starts by covering the screen, then uncovers it.</summary>
    Open,

    /// <summary>Closes in a circle around an object of the scene.</summary>
    CloseIris,

    /// <summary>Covers the screen. Used when there is no object to close around.</summary>
    CloseFade,
}
