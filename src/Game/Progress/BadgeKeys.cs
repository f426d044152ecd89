namespace Game.Progress;

/// <summary>The badges that <see cref="XRedPoint"/> knows, beside those of the festivals. The arrows say that a building can become better.</summary>
public static class BadgeKeys
{
    public const string MainTask = "rp_maintask";
    public const string FreeHire = "rp_zhaopin_free";
    public const string AdvancedHire = "rp_zhaopin_ad";
    public const string TrainFisher = "rp_worker_yz";
    public const string TrainCarrier = "rp_worker_ys";
    public const string Pond = "rp_yz";
    public const string Team = "rp_ys";
    public const string PondPlace = "rp_yz_worker";
    public const string TeamPlace = "rp_ys_worker";
    public const string PondArrow = "rp_yz_arrow";
    public const string TeamArrow = "rp_ys_arrow";
    public const string PoolArrow = "rp_cy_arrow";
    public const string LoudspeakerArrow = "rp_laba_arrow";
    public const string MarketArrow = "rp_sc_arrow";
    public const string Technology = "rp_tech";
    public const string NextSea = "rp_sea_unlock";
    public const string NewFish = "rp_new_fish";
    public const string AnyNewFish = "rp_new_fish_any";
    public const string Stand = "rp_zhanlan_unlock";
    public const string Aquarium = "rp_zhanlanguan";
}
