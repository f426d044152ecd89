namespace Game.OldQuarter;

/// <summary>The fish that swims in the tank of the fish viewer. A tap on it opens the close-up.</summary>
public sealed class GuanShangFish : Component
{
    public XIPoint TapRelay = null!;
}
