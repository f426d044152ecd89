namespace Game.Progress;

/// <summary>
/// Keys of the badges (red dots and upgrade arrows) that <see cref="XRedPoint"/> can show. The keys for festivals are in
/// <see cref="FestivalList"/>.
/// </summary>
public static class BadgeKeys
{
    public const string MainTask = "rp_maintask";
    public const string FreeHire = "rp_zhaopin_free";
    public const string AdvancedHire = "rp_zhaopin_ad";
    public const string TrainFisher = "rp_worker_yz";
    public const string TrainCarrier = "rp_worker_ys";

    // A free staff slot in the fish pond or the transport team. PondSlot and TeamSlot take the index of one slot as their argument.
    public const string Pond = "rp_yz";
    public const string Team = "rp_ys";
    public const string PondSlot = "rp_yz_worker";
    public const string TeamSlot = "rp_ys_worker";

    public const string PondArrow = "rp_yz_arrow";
    public const string TeamArrow = "rp_ys_arrow";
    public const string PoolArrow = "rp_cy_arrow";
    public const string LoudspeakerArrow = "rp_laba_arrow";
    public const string MarketArrow = "rp_sc_arrow";
    public const string Technology = "rp_tech"; // arguments: building id, technology id
    public const string NextSea = "rp_sea_unlock";
    public const string NewFish = "rp_new_fish"; // argument: fish id
    public const string AnyNewFish = "rp_new_fish_any";
    public const string Stand = "rp_zhanlan_unlock"; // arguments: room, slot of the display stand
    public const string Aquarium = "rp_zhanlanguan";
}
