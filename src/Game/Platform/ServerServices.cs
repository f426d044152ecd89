namespace Game.Platform;

/// <summary>What the game asks its server, and what it does with the answers.</summary>
public static class ServerServices
{
}
