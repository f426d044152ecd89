namespace Game.Trips.Pit;

/// <summary>Lies over the fish in a drained pond.</summary>
public sealed class ChouKengGameUi : Component
{
    public Button CollectButton = null!;
}
