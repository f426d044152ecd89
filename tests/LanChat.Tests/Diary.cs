using System.Collections.Concurrent;

namespace LanChat.Tests;

/// <summary>What an owner was told, in its order.</summary>
internal sealed class Diary
{
    readonly BlockingCollection<string> entries = [];

    public void Add(string entry) => entries.Add(entry);

    /// <summary>Waits for these entries. Only heartbeats may come between them.</summary>
    public void Expect(params string[] expected)
    {
        foreach (var entry in expected)
        {
            string? next;
            do
                if (!entries.TryTake(out next, TimeSpan.FromMinutes(1))) next = "nothing for a minute";
            while (next != entry && SocketChatProtocol.IsHeart(next));
            Assert.Equal(entry, next);
        }
    }

    public void ExpectNothingElse() => Assert.Empty(entries);
}
