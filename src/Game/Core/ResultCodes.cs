namespace Game.Core;

/// <summary>Return values of the game's rules and of the methods that load and save.</summary>
public static class ResultCodes
{
    public const int Done = 0;

    /// <summary>The rules do not allow the action now, and nothing has changed.</summary>
    public const int Refused = -1;

    /// <summary>The save could not be read or written.</summary>
    public const int Failed = -1;
}
