namespace Game.Progress.Tutorial;

/// <summary>How a curtain moves.</summary>
public enum Curtain
{
    /// <summary>Begins closed and fades away.</summary>
    Open,

    /// <summary>Closes like an iris around a place of the scene.</summary>
    CloseIris,

    /// <summary>Fades in until the screen is covered.</summary>
    CloseFade,
}
