namespace Game.Core;

/// <summary>Ids of the buildings and of fish with a special role, and the switch of the tutorial.</summary>
public static class RabbitEventConsts
{
    public const string FishPondId = "10001";
    public const string StoragePoolId = "10002";
    public const string TransportTeamId = "10003";
    public const string FishMarketId = "10004";
    public const string BroadcastId = "10005";
    public const string AquariumId = "11001";

    /// <summary>Rows of the hiring table for a player's first hires, in this order. Later hires are random.</summary>
    public static readonly int[] FixedDrawRowIds = [15, 10, 4, 8, 13, 3, 11, 6, 9, 7, 25];

    /// <summary>Fish that all boats catch while the tutorial keeps them near the shore.</summary>
    public const int GuideFishId = 10001;

    /// <summary>Fish that all boats catch after the tutorial has moved the boats to a second place near the shore.</summary>
    public const int GuideMovedFishId = 10031;

    /// <summary>1 with the tutorial, 0 without. Set once, at the start of the game.</summary>
    public static int GuideEnabled { get; set; } = 1;

    /// <summary>Fish that exist only during the spring festival, in the order of <see cref="GameBalance.SpringFishWeights"/>.</summary>
    public static readonly int[] SpringEventFishIds = [60001, 60002, 60003];

    /// <summary>Id of a present hidden beside the storage pool. The player gets it by tapping quickly while cleaning the pool.</summary>
    public const int DredgeEggFindId = 32001;
}
