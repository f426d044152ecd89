namespace TableBuilder.Checks;

/// <summary>The trips that the player makes in person: with the net, and to a pond that is drained.</summary>
public static class TripChecks
{
    public static void Run(DataSet set)
    {
        foreach (var trip in set.RequireChain<BuLaoRow>(nameof(BuLaoRow.UnlockExp)))
        {
            // The tasks count rare fish: a trip without one could leave the player stuck.
            set.RequireFish(trip, nameof(BuLaoRow.FishId), XGameConsts.FishKindRare);
            set.Require(set.Tables.GetBuLaoHardRow(trip.DifficultyId) != null, trip, nameof(BuLaoRow.DifficultyId), $"sbulaohard has no {trip.DifficultyId}.");
            set.RequireBetween(trip, nameof(BuLaoRow.CatchWeight), 1, int.MaxValue);
        }
        foreach (var hard in set.Rows<BuLaoHardRow>())
        {
            set.Require(hard.ZoneLow > 0 && hard.ZoneLow < hard.ZoneHigh && hard.ZoneHigh < 1, hard, nameof(BuLaoHardRow.ZoneLow), "the zone must lie between 0 and 1.");
            set.Require(hard.RiseMin > 0 && hard.RiseMin <= hard.RiseMax, hard, nameof(BuLaoHardRow.RiseMin), "must be above 0 and not above RiseMax.");
            set.Require(hard.FallMin > 0 && hard.FallMin <= hard.FallMax, hard, nameof(BuLaoHardRow.FallMin), "must be above 0 and not above FallMax.");
            set.Require(hard.PullSeconds >= 1, hard, nameof(BuLaoHardRow.PullSeconds), "a pull takes at least a second.");
        }
        foreach (var pit in set.RequireChain<ChouKengRow>(nameof(ChouKengRow.UnlockExp)))
        {
            CheckFish(set, pit);
            set.Require(pit.TripCost >= 0 && pit.BaitCost >= 0, pit, nameof(ChouKengRow.TripCost), "a price cannot be below 0.");
            set.Require(pit.LuckyWeight >= pit.NormalWeight && pit.NormalWeight > 0, pit, nameof(ChouKengRow.LuckyWeight), "the lucky catch must be the better one.");
            set.Require(!pit.Dialogue.Split(',').Contains(""), pit, nameof(ChouKengRow.Dialogue), "a line of the chat is empty: one \",\" too many.");
        }
    }

    /// <summary>
    /// The store has room for one rare fish when a trip begins, and the settlement for so many species; at the spring festival a
    /// fish of its own comes to them.
    /// </summary>
    static void CheckFish(DataSet set, ChouKengRow pit)
    {
        foreach (var column in new[] { nameof(ChouKengRow.LuckyFishIds), nameof(ChouKengRow.NormalFishIds) })
        {
            set.RequireFish(pit, column);
            var species = set.Numbers(pit, column).Distinct().Count();
            set.Require(species is > 0 and < CatchRow.Most, pit, column, $"a pond needs fish, of at most {CatchRow.Most - 1} species: more are not shown.");
        }
        var rare = set.Numbers(pit, nameof(ChouKengRow.LuckyFishIds)).Where(id => set.Tables.GetFishRow(id)?.Kind == XGameConsts.FishKindRare).ToList();
        set.Require(rare.Count == 1, pit, nameof(ChouKengRow.LuckyFishIds), "a lucky pond has one rare fish.");
        set.Require(!set.Rows<BuLaoRow>().Exists(trip => rare.Contains(trip.FishId) && trip.UnlockExp <= pit.UnlockExp),
            pit, nameof(ChouKengRow.LuckyFishIds), "a net has brought its rare fish before.");
    }
}
