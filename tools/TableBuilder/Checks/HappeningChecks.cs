namespace TableBuilder.Checks;

/// <summary>Checks the events that the player does not start: stories, giants and visits of the secret buyer.</summary>
public static class HappeningChecks
{
    /// <summary>The models that can tell a story.</summary>
    static readonly string[] roles = ["man", "boy", "girl", "抹香鲸", "珍惜鱼"];

    public static void Run(DataSet set)
    {
        set.RequireChain<SecretTraderRow>(nameof(SecretTraderRow.UnlockExp));
        foreach (var story in set.RequireChain<EventRow>(nameof(EventRow.UnlockExp))) CheckStory(set, story);
        foreach (var giant in set.RequireChain<SuperBigRow>(nameof(SuperBigRow.UnlockExp))) CheckGiant(set, giant);
    }

    static void CheckStory(DataSet set, EventRow story)
    {
        const string noMoneyShown = "must contain \"&\", which the game replaces by the amount of money.";
        set.RequireBetween(story, nameof(EventRow.Spot), 0, 5); // at any other spot the story is never told, and all later ones wait for it
        set.RequireOneOf(story, nameof(EventRow.Role), roles);
        set.Require(story.FirstChoiceMoney == 0 || story.FirstChoiceResult.Contains('&'), story, nameof(EventRow.FirstChoiceResult),
            noMoneyShown);
        set.Require(story.SecondChoiceMoney == 0 || story.SecondChoiceResult.Contains('&'), story, nameof(EventRow.SecondChoiceResult),
            noMoneyShown);
    }

    static void CheckGiant(DataSet set, SuperBigRow giant)
    {
        set.RequireFish(giant, nameof(SuperBigRow.FishId));
        set.RequireFish(giant, nameof(SuperBigRow.MilestoneRewards), XGameConsts.FishKindGarbage);
        set.RequireBetween(giant, nameof(SuperBigRow.ArrivalSeconds), 1, int.MaxValue);
        set.RequireBetween(giant, nameof(SuperBigRow.RequiredCatch), 1, int.MaxValue);

        const string column = nameof(SuperBigRow.Milestones);
        var milestones = set.Numbers(giant, column);
        var rewards = set.Numbers(giant, nameof(SuperBigRow.MilestoneRewards));
        set.Require(milestones.SequenceEqual(milestones.Distinct().Order()), giant, column,
            "each number must be higher than the one before.");
        set.Require(milestones.All(milestone => milestone > 0 && milestone <= giant.RequiredCatch), giant, column,
            "the numbers must be from 1 to RequiredCatch.");
        set.Require(milestones.Count == rewards.Count, giant, nameof(SuperBigRow.MilestoneRewards),
            "there must be one find for each milestone.");
    }
}
