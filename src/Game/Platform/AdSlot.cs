namespace Game.Platform;

/// <summary>The publisher's number of a place for advertisements, for each kind of phone.</summary>
public sealed class AdSlot
{
    public string Android { get; init; } = "";
    public string Ios { get; init; } = "";

    internal string Here => OperatingSystem.IsIOS() ? Ios : Android;
}

/// <summary>The places that the game has.</summary>
public sealed class AdSlots
{
    public AdSlot Rewarded { get; init; } = new();
    public AdSlot RewardedTwo { get; init; } = new();
    public AdSlot Banner { get; init; } = new();
}
