using System.Collections.Concurrent;
using System.Diagnostics;

namespace LanChat.Tests;

/// <summary>Records the callbacks of a client or server in order. They run on network threads.</summary>
internal sealed class CallbackLog
{
    static readonly TimeSpan maxWait = TimeSpan.FromMinutes(1);

    readonly BlockingCollection<string> entries = [];

    public void Add(string entry) => entries.Add(entry);

    /// <summary>Waits for the next entries and compares them. Heartbeats in between are skipped.</summary>
    public void Expect(params string[] expected)
    {
        foreach (var expectedEntry in expected)
        {
            var entry = TakeNext(expectedEntry);
            Assert.Equal(expectedEntry, entry);
        }
    }

    public void ExpectNothingElse() => Assert.Empty(entries);

    /// <summary>Waits for the next entry, and skips heartbeats unless they are expected.</summary>
    string TakeNext(string expectedEntry)
    {
        var waiting = Stopwatch.StartNew();
        while (true)
        {
            var hasEntry = entries.TryTake(out var entry, maxWait);
            if (!hasEntry) return "nothing for a minute";

            var isHeartbeatInBetween = entry != expectedEntry && SocketChatProtocol.IsHeart(entry!);
            var isTimeUp = waiting.Elapsed >= maxWait; // heartbeats could go on forever
            if (!isHeartbeatInBetween || isTimeUp) return entry!;
        }
    }
}
