using System.Text;

namespace LanChat.Tests;

public sealed class ProtocolTests
{
    /// <param name="expected">the pairs as "key:value", separated by spaces</param>
    [Theory]
    [InlineData("c?a=1&&b=x=y&flag", "a:1 b:x=y flag:")]
    [InlineData("client heart", "client heart:")] // without a '?' the whole text counts as parameters
    [InlineData("c?", "")]
    [InlineData("?=1", ":1")]
    public void ParseParams_ReturnsThePairsInTheirOrder(string line, string expected)
    {
        var pairs = SocketChatProtocol.ParseParams(line).Select(pair => $"{pair.Key}:{pair.Value}");
        Assert.Equal(expected, string.Join(' ', pairs));
    }

    [Fact]
    public void Build_TakesTheCommandFromTheTemplate_ButNotItsParameters()
    {
        Assert.Equal("x?k=v&m=n", SocketChatProtocol.Build("x?a=1", new() { ["k"] = "v", ["m"] = "n" }));
        Assert.Equal("client connect", SocketChatProtocol.Build(SocketChatProtocol.ConnectCommand, []));
    }

    /// <param name="received">the data; each '|' marks the boundary between two pieces</param>
    /// <param name="expected">the lines, separated by spaces</param>
    [Theory]
    [InlineData("ab#cd|e#", "ab cde")]
    [InlineData("#|##|abc|def|#", "abcdef")] // empty lines are skipped
    [InlineData("渔村#渔|村#", "渔村 渔村")]
    public void Lines_AreTheSameHoweverTheDataIsDivided(string received, string expected)
    {
        var pieces = received.Split('|').Select(Encoding.UTF8.GetBytes);
        Assert.Equal(expected, string.Join(' ', ReadLines(pieces)));

        // byte by byte, which also divides the Chinese characters
        var singleBytes = Encoding.UTF8.GetBytes(received.Replace("|", "")).Select(each => new[] { each });
        Assert.Equal(expected, string.Join(' ', ReadLines(singleBytes)));
    }

    /// <param name="excess">how many bytes too long the first line is</param>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 1)]
    public void LineThatIsTooLong_IsDroppedAsAWhole(int excess, int expectedLines)
    {
        const int maxTextLength = LineBuffer.BufferSize - 1; // without the '#'
        var firstLine = new string('a', maxTextLength + excess) + "#";
        var received = Encoding.UTF8.GetBytes(firstLine + "next#");

        var pieces = received.Chunk(50_000);
        var piecesThatFillTheBuffer = received.Chunk(1 << 16); // the buffer's initial size, which then doubles
        Assert.Equal(expectedLines, ReadLines(pieces).Count());
        Assert.Equal("next", ReadLines(piecesThatFillTheBuffer).Last());
    }

    /// <summary>Writes the pieces to a <see cref="LineBuffer"/>, as the receiving thread does, and returns the lines.</summary>
    static IEnumerable<string> ReadLines(IEnumerable<byte[]> pieces)
    {
        var buffer = new LineBuffer();
        foreach (var piece in pieces)
        {
            var written = 0;
            while (written < piece.Length)
            {
                var free = buffer.Free;
                var count = Math.Min(piece.Length - written, free.Length);
                piece.AsMemory(written, count).CopyTo(free);
                written += count;
                foreach (var line in buffer.Take(count)) yield return line;
            }
        }
    }
}
