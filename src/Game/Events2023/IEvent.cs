namespace Game.Events2023;

/// <summary>What sets one event of 2023 apart from its twin.</summary>
public interface IEvent<TRecord> where TRecord : EventRecord
{
    /// <summary>Its task list, and the beginning of that list's saved keys.</summary>
    static abstract string EventId { get; }

    /// <summary>The switch with which the server opens it.</summary>
    static abstract string Feature { get; }

    static abstract TRecord? Record { get; }
    static abstract TRecord? Read();
    static abstract TRecord Create();

    /// <summary>Open from the first moment on, closed from the second on.</summary>
    static abstract (int Start, int End) Window { get; }

    /// <summary>The first and the last day, as the player reads them.</summary>
    static abstract (int First, int Last) Days { get; }

    /// <summary>How likely each piece or prize is.</summary>
    static abstract int[] Weights { get; }

    static abstract RewardRow? GetRewardRow(int id);

    /// <summary>What a reward of coins is worth.</summary>
    static abstract long MoneyOf(RewardRow reward, long exp);
}
