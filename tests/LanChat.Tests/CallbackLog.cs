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
            var waiting = Stopwatch.StartNew();
            var entry = TakeNext();
            while (IsHeartbeatInBetween() && waiting.Elapsed < maxWait) entry = TakeNext(); // heartbeats could go on forever
            Assert.Equal(expectedEntry, entry);

            bool IsHeartbeatInBetween() => entry != expectedEntry && SocketChatProtocol.IsHeart(entry);
        }
    }

    public void ExpectNothingElse() => Assert.Empty(entries);

    string TakeNext() => entries.TryTake(out var entry, maxWait) ? entry : "nothing for a minute";
}
