global using static Game.Tests.Results;

namespace Game.Tests;

/// <summary>What the rules of the game, and the methods of the save, return.</summary>
static class Results
{
    public const int Done = 0, Refused = -1;
}
