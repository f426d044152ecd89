namespace TableBuilder.Checks;

/// <summary>What comes to the village by itself: stories, giants and the secret buyer.</summary>
public static class HappeningChecks
{
    static readonly string[] roles = ["man", "boy", "girl", "抹香鲸", "珍惜鱼"];

    public static void Run(DataSet set)
    {
        set.RequireChain<SecretTraderRow>(nameof(SecretTraderRow.UnlockExp));
        foreach (var story in set.RequireChain<EventRow>(nameof(EventRow.UnlockExp)))
        {
            // A story without a place could never be answered, and the ones after it would wait for ever.
            set.RequireBetween(story, nameof(EventRow.Spot), 0, 5);
            set.RequireOneOf(story, nameof(EventRow.Role), roles);
            set.Require(story.FirstChoiceMoney == 0 || story.FirstChoiceResult.Contains('&'), story, nameof(EventRow.FirstChoiceResult), "does not say how much money comes: \"&\" is missing.");
            set.Require(story.SecondChoiceMoney == 0 || story.SecondChoiceResult.Contains('&'), story, nameof(EventRow.SecondChoiceResult), "does not say how much money comes: \"&\" is missing.");
        }
        foreach (var giant in set.RequireChain<SuperBigRow>(nameof(SuperBigRow.UnlockExp)))
        {
            set.RequireFish(giant, nameof(SuperBigRow.FishId));
            set.RequireFish(giant, nameof(SuperBigRow.MilestoneRewards), XGameConsts.FishKindGarbage);
            set.RequireBetween(giant, nameof(SuperBigRow.ArrivalSeconds), 1, int.MaxValue);
            set.RequireBetween(giant, nameof(SuperBigRow.RequiredCatch), 1, int.MaxValue);
            var milestones = set.Numbers(giant, nameof(SuperBigRow.Milestones));
            set.Require(milestones.SequenceEqual(milestones.Distinct().Order()), giant, nameof(SuperBigRow.Milestones), "must rise.");
            set.Require(milestones.All(milestone => milestone > 0 && milestone <= giant.RequiredCatch), giant, nameof(SuperBigRow.Milestones), "must lie within RequiredCatch.");
            set.Require(milestones.Count == set.Numbers(giant, nameof(SuperBigRow.MilestoneRewards)).Count, giant, nameof(SuperBigRow.MilestoneRewards), "each milestone drops one find.");
        }
    }
}
