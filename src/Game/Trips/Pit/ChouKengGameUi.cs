namespace Game.Trips.Pit;

/// <summary>Widgets of the panel that is shown when a pond has been drained.</summary>
public sealed class ChouKengGameUi : Component
{
    public Button CollectButton = null!;
}
