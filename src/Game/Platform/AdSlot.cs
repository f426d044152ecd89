namespace Game.Platform;

/// <summary>The publisher's ids for one ad slot, which differ between Android and iOS.</summary>
public sealed class AdSlot
{
    public string Android { get; init; } = "";
    public string Ios { get; init; } = "";

    internal string IdForThisSystem => OperatingSystem.IsIOS() ? Ios : Android;
}

/// <summary>The game's ad slots: two for rewarded videos and one for a banner.</summary>
public sealed class AdSlots
{
    public AdSlot Rewarded { get; init; } = new();
    public AdSlot RewardedTwo { get; init; } = new();
    public AdSlot Banner { get; init; } = new();
}
