namespace Game.Economy;

/// <summary>What a trip of the player brings. The trip itself pays the coins and stores the rare fish.</summary>
public static partial class FishLogic
{
    /// <summary>The haul of a net: its weight and worth, the species in it, a rare fish (0 = none) and how hard it is to pull in.</summary>
    public sealed record NetCatchResult(int Status, int Weight, long Payout, List<int> FishIds, int ItemId, int HardId);

    /// <summary>What a drained pit is worth, and whether it was a lucky one.</summary>
    public readonly record struct PitCatchResult(int Status, long Payout = 0, int BigCatch = 0);

    /// <summary>A trip and a net wait, even when the first ones are used up already.</summary>
    public static void PrepareFirstTrip()
    {
        if (Player.Fish is not { } fish) return;
        UnlockRareFinds();
        if (fish.PendingFishingPointIds.Count == 0) fish.PendingFishingPointIds.Add(1);
        if (fish.NetCastCharges.GetValue() < 1) fish.NetCastCharges.Add(1, allowOverCap: false);
        fish.Save();
    }

    /// <summary>Makes the oldest waiting trip, or the newest, for one net.</summary>
    public static NetCatchResult GenerateNetCatch(bool fromEnd, bool free)
    {
        var refused = new NetCatchResult(-1, 0, 0, [], 0, 0);
        if (Player.Fish is not { PendingFishingPointIds: { Count: > 0 } waiting } fish) return refused;
        if (CurrentFish is not { } species || FishSale.TeamRate() is not { } rate) return refused;
        var id = fromEnd ? waiting[^1] : waiting[0];
        if (XStaticMgr.Instance.GetBuLaoRow(id) is not { } trip || !free && fish.NetCastCharges.GetValue() < 1) return refused;
        if (!free) fish.NetCastCharges.Consume(1);
        waiting.Remove(id);
        fish.Save();
        return new(0, trip.CatchWeight, FishSale.Payout(trip.CatchWeight, species, rate) + WorthOfSecond(trip.FishId), [.. fish.UnlockedFishIds], trip.FishId, trip.DifficultyId);
    }

    /// <summary>Drains a waiting pit. Bait (1) or the better item (2), and the time of day (now, dusk, night), bring luck.</summary>
    public static PitCatchResult GeneratePitCatch(int pitId, int pumpMode, int timeOfDay)
    {
        if (Player.Fish is not { } fish || !fish.PendingPitIds.Contains(pitId) || XStaticMgr.Instance.GetChouKengRow(pitId) is not { } pit) return new(-1);
        if (CurrentFish is not { } species || FishSale.TeamRate() is not { } rate) return new(-1);
        var chance = pit.LuckyChance
            + pumpMode switch { 1 => pit.BaitBonus, 2 => pit.AdvancedItemBonus, _ => 0 }
            + timeOfDay switch { 0 => pit.NowBonus, 1 => pit.DuskBonus, 2 => pit.NightBonus, _ => 0 };
        var isLucky = Luck.Source.Next(100) < chance;
        fish.PendingPitIds.Remove(pitId);
        fish.Save();
        return isLucky
            ? new(0, FishSale.Payout(pit.LuckyWeight, species, rate) + pit.LuckyFishIds.Split(',').Sum(id => WorthOfSecond(int.Parse(id))), BigCatch: 1)
            : new(0, FishSale.Payout(pit.NormalWeight, species, rate));
    }

    /// <summary>The store keeps one of each rare fish. A second one is sold with the rest of the haul.</summary>
    static long WorthOfSecond(int fishId) =>
        Player.Fish!.StoredFishIds.Contains(fishId) ? XStaticMgr.Instance.GetFishRow(fishId)?.Price ?? 0 : 0;
}
