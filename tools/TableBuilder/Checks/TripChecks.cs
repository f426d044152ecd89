namespace TableBuilder.Checks;

/// <summary>Checks the trips that the player makes in person: net trips, and ponds to drain.</summary>
public static class TripChecks
{
    public static void Run(DataSet set)
    {
        foreach (var trip in set.RequireChain<BuLaoRow>(nameof(BuLaoRow.UnlockExp)))
        {
            // Every trip must bring a rare fish. Otherwise a task that asks for rare fish might never be done.
            set.RequireFish(trip, nameof(BuLaoRow.FishId), XGameConsts.FishKindRare);
            set.Require(set.Tables.GetBuLaoHardRow(trip.DifficultyId) != null, trip, nameof(BuLaoRow.DifficultyId),
                $"sbulaohard has no row {trip.DifficultyId}.");
            set.RequireBetween(trip, nameof(BuLaoRow.CatchWeight), 1, int.MaxValue);
        }
        foreach (var difficulty in set.Rows<BuLaoHardRow>()) CheckDifficulty(set, difficulty);
        foreach (var pond in set.RequireChain<ChouKengRow>(nameof(ChouKengRow.UnlockExp)))
        {
            CheckFish(set, pond);
            set.Require(pond.TripCost >= 0 && pond.BaitCost >= 0, pond, nameof(ChouKengRow.TripCost),
                "neither TripCost nor BaitCost may be below 0.");
            set.Require(pond.LuckyWeight >= pond.NormalWeight && pond.NormalWeight > 0, pond, nameof(ChouKengRow.LuckyWeight),
                "must not be lower than NormalWeight, which must be above 0.");
            set.Require(!pond.Dialogue.Split(',').Contains(""), pond, nameof(ChouKengRow.Dialogue),
                "there is a \",\" too many, which makes an empty line in the chat.");
        }
    }

    static void CheckDifficulty(DataSet set, BuLaoHardRow row)
    {
        set.Require(row.ZoneLow > 0 && row.ZoneLow < row.ZoneHigh && row.ZoneHigh < 1, row, nameof(BuLaoHardRow.ZoneLow),
            "the zone from ZoneLow to ZoneHigh must lie between 0 and 1.");
        set.Require(row.RiseMin > 0 && row.RiseMin <= row.RiseMax, row, nameof(BuLaoHardRow.RiseMin), "must be above 0, up to RiseMax.");
        set.Require(row.FallMin > 0 && row.FallMin <= row.FallMax, row, nameof(BuLaoHardRow.FallMin), "must be above 0, up to FallMax.");
        set.Require(row.PullSeconds >= 1, row, nameof(BuLaoHardRow.PullSeconds), "must be at least 1.");
    }

    /// <summary>
    /// A lucky catch must have exactly one rare fish, because the player's store may have room for only one. The number of species is
    /// limited by the results screen, where the spring festival adds one more.
    /// </summary>
    static void CheckFish(DataSet set, ChouKengRow pond)
    {
        const int maxSpecies = CatchRow.MaxRows - 1;
        foreach (var column in new[] { nameof(ChouKengRow.LuckyFishIds), nameof(ChouKengRow.NormalFishIds) })
        {
            set.RequireFish(pond, column);
            var speciesCount = set.Numbers(pond, column).Distinct().Count();
            set.Require(speciesCount is > 0 and <= maxSpecies, pond, column, $"there must be 1 to {maxSpecies} species.");
        }

        const string luckyColumn = nameof(ChouKengRow.LuckyFishIds);
        var rareFish = set.Numbers(pond, luckyColumn).Where(id => set.Tables.GetFishRow(id)?.Kind == XGameConsts.FishKindRare).ToList();
        set.Require(rareFish.Count == 1, pond, luckyColumn, "there must be exactly one rare fish.");
        var isKnown = set.Rows<BuLaoRow>().Exists(trip => rareFish.Contains(trip.FishId) && trip.UnlockExp <= pond.UnlockExp);
        set.Require(!isKnown, pond, luckyColumn, "an earlier net trip brings the same rare fish.");
    }
}
