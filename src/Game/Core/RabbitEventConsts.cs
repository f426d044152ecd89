namespace Game.Core;

/// <summary>Ids of buildings and of fish with a special part, and the switch of the tutorial.</summary>
public static class RabbitEventConsts
{
    public const string FishPondId = "10001";
    public const string StoragePoolId = "10002";
    public const string TransportTeamId = "10003";
    public const string FishMarketId = "10004";
    public const string BroadcastId = "10005";
    public const string AquariumId = "11001";

    /// <summary>The rows that the first hiring draws of every player give, in this order.</summary>
    public static readonly int[] FixedDrawRowIds = [15, 10, 4, 8, 13, 3, 11, 6, 9, 7, 25];

    /// <summary>What all boats catch while the tutorial keeps them near the shore.</summary>
    public const int GuideFishId = 10001;

    /// <summary>What they catch once the tutorial has moved them on.</summary>
    public const int GuideMovedFishId = 10031;

    /// <summary>1 with the tutorial, 0 without. Set once, at the start of the game.</summary>
    public static int GuideEnabled { get; set; } = 1;

    /// <summary>In the order of <see cref="GameBalance.SpringFishWeights"/>.</summary>
    public static readonly int[] SpringEventFishIds = [60001, 60002, 60003];

    /// <summary>The find that the hidden egg of the dredging game shows.</summary>
    public const int DredgeEggFindId = 32001;
}
