namespace Game.OldQuarter;

/// <summary>A fish that grows large when it is tapped.</summary>
public sealed class GuanShangFish : Component
{
    public XIPoint TapRelay = null!;
}
