namespace TableBuilder.Checks;

/// <summary>Fish, seas, finds and the stands of the aquarium.</summary>
public static class FishChecks
{
    /// <summary>Fish that scenes of the game ask for by number.</summary>
    static readonly int[] wanted =
    [
        .. Enumerable.Range(1, 18), 10001, 10005, 20004, 20005, 30001,
        RabbitEventConsts.GuideFishId, RabbitEventConsts.GuideMovedFishId, RabbitEventConsts.DredgeEggFindId, .. RabbitEventConsts.SpringEventFishIds,
    ];

    /// <summary>Switches that belong to the tutorial or to the developers: a sea would leave them on for good.</summary>
    static readonly string[] passingFlags =
        [XGameConsts.FeatureFree, XGameConsts.FeatureBlockBack, XGameConsts.FeatureNearestFishing, XGameConsts.FeatureNearestFishingMove];

    public static void Run(DataSet set)
    {
        var fish = set.Rows<FishRow>();
        foreach (var row in fish)
        {
            set.RequireOneOf(row, nameof(FishRow.Kind), XGameConsts.FishKinds);
            set.RequireBetween(row, nameof(FishRow.Quality), 1, 3);
            set.RequireBetween(row, nameof(FishRow.Price), 1, long.MaxValue);
            set.Require(row.Model != "" && row.SceneModel != "", row, nameof(FishRow.Model), "without a model it would look like every other fish.");
            if (row.Kind == XGameConsts.FishKindRare) set.RequireBetween(row, nameof(FishRow.ShowIncome), 1, long.MaxValue);
        }
        foreach (var id in wanted.Where(id => set.Tables.GetFishRow(id) == null))
            set.Require(false, fish[0], nameof(FishRow.Id), $"fish {id} is missing; a scene asks for it.");
        CheckSeas(set);
        CheckFinds(set);
        CheckStands(set);
    }

    static void CheckSeas(DataSet set)
    {
        var price = 0L;
        foreach (var sea in set.RequireChain<SeaRow>(nameof(SeaRow.UnlockExp)))
        {
            set.RequireFish(sea, nameof(SeaRow.FishIds), XGameConsts.FishKindCommon);
            set.Require(sea.FishIds != "", sea, nameof(SeaRow.FishIds), "a sea needs fish.");
            foreach (var id in set.Numbers(sea, nameof(SeaRow.FishIds)))
            {
                var next = set.Tables.GetFishRow(id)?.Price ?? price;
                set.Require(next >= price, sea, nameof(SeaRow.FishIds), $"fish {id} is cheaper than the one before: the last one sets the price of everything.");
                price = next;
            }
            foreach (var flag in sea.Flags.Split(',', StringSplitOptions.RemoveEmptyEntries))
                set.Require(XGameConsts.FlagNames.Contains(flag) && !passingFlags.Contains(flag), sea, nameof(SeaRow.Flags), $"a sea cannot switch on \"{flag}\".");
        }
        var flags = set.Rows<SeaRow>().SelectMany(sea => sea.Flags.Split(',')).ToList();
        set.Require(flags.Contains(XGameConsts.FeatureGiant), set.Rows<SeaRow>()[^1], nameof(SeaRow.Flags), $"no sea switches on {XGameConsts.FeatureGiant}: no giant would ever come.");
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
            set.Require(stand.Slot == 0 || set.Tables.GetFishShowRow(stand.ShowroomId, stand.Slot - 1) != null, stand, nameof(FishShowRow.Slot), "the stand before it is missing.");
        }
        set.Require(set.Tables.GetFishShowRow(0, 0) is { UnlockExp: 0, Cost: 0 }, stands[0], nameof(FishShowRow.Cost), "the first stand is open in a new game: it costs nothing.");
    }
}
