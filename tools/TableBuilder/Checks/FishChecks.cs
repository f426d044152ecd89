namespace TableBuilder.Checks;

/// <summary>Checks fish, seas, finds and the display stands of the aquarium.</summary>
public static class FishChecks
{
    /// <summary>Ids of fish and finds that the code refers to.</summary>
    static readonly int[] neededFishIds =
    [
        .. Enumerable.Range(1, 18), // the fish of the old quarter's games
        10001, 10005, 20004, 20005, 30001, // what its game with four nets also catches, see XGameConsts.NetCastFishLists
        RabbitEventConsts.GuideFishId, RabbitEventConsts.GuideMovedFishId, RabbitEventConsts.DredgeEggFindId,
        .. RabbitEventConsts.SpringEventFishIds,
    ];

    public static void Run(DataSet set)
    {
        var fish = set.Rows<FishRow>();
        foreach (var row in fish)
        {
            set.RequireOneOf(row, nameof(FishRow.Kind), XGameConsts.FishKinds);
            set.RequireBetween(row, nameof(FishRow.Quality), 1, 3);
            set.RequireBetween(row, nameof(FishRow.Price), 1, long.MaxValue);
            set.Require(row.Model != "" && row.SceneModel != "", row, nameof(FishRow.Model), "Model and SceneModel must not be empty.");
            if (row.Kind == XGameConsts.FishKindRare) set.RequireBetween(row, nameof(FishRow.ShowIncome), 1, long.MaxValue);
        }
        foreach (var id in neededFishIds.Where(id => set.Tables.GetFishRow(id) == null))
            set.Require(false, fish[0], nameof(FishRow.Id), $"fish {id} is missing, which the game's code uses.");
        CheckSeas(set);
        CheckFinds(set);
        CheckStands(set);
    }

    static void CheckSeas(DataSet set)
    {
        var lastPrice = 0L;
        var seas = set.RequireChain<SeaRow>(nameof(SeaRow.UnlockExp));
        foreach (var sea in seas)
        {
            set.RequireFish(sea, nameof(SeaRow.FishIds), XGameConsts.FishKindCommon);
            set.Require(sea.FishIds != "", sea, nameof(SeaRow.FishIds), "a sea needs fish.");
            foreach (var id in set.Numbers(sea, nameof(SeaRow.FishIds)))
            {
                var price = set.Tables.GetFishRow(id)?.Price ?? lastPrice;
                set.Require(price >= lastPrice, sea, nameof(SeaRow.FishIds),
                    $"fish {id} is cheaper than the one before. All fish are sold at the price of the last one, which must not fall.");
                lastPrice = price;
            }
            foreach (var feature in sea.Flags.Split(',', StringSplitOptions.RemoveEmptyEntries))
                set.Require(XGameConsts.FlagNames.Contains(feature), sea, nameof(SeaRow.Flags), $"a sea cannot unlock \"{feature}\".");
        }
        var hasGiants = seas.Any(sea => sea.Flags.Split(',').Contains(XGameConsts.FeatureGiant));
        set.Require(hasGiants, seas[^1], nameof(SeaRow.Flags), $"no sea unlocks {XGameConsts.FeatureGiant}, so giants would never come.");
    }

    static void CheckFinds(DataSet set)
    {
        foreach (var find in set.RequireChain<BuLaoLaJiRow>(nameof(BuLaoLaJiRow.UnlockExp)))
            set.RequireFish(find, nameof(BuLaoLaJiRow.FishId), XGameConsts.FishKindGarbage);
    }

    static void CheckStands(DataSet set)
    {
        var stands = set.Rows<FishShowRow>();
        foreach (var stand in stands)
        {
            set.RequireBetween(stand, nameof(FishShowRow.ShowroomId), 0, 1);
            var isFirst = stand.Slot == 0;
            set.Require(isFirst || set.Tables.GetFishShowRow(stand.ShowroomId, stand.Slot - 1) != null, stand, nameof(FishShowRow.Slot),
                "the stand before this one is missing.");
        }
        set.Require(set.Tables.GetFishShowRow(0, 0) is { UnlockExp: 0, Cost: 0 }, stands[0], nameof(FishShowRow.Cost),
            "a new game starts with the first stand, so its UnlockExp and Cost must be 0.");
    }
}
