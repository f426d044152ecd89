using System.Text;

namespace LanChat.Tests;

public sealed class ProtocolTests
{
    [Theory]
    [InlineData("c?a=1&&b=x=y&flag", "a:1 b:x=y flag:")]
    [InlineData("client heart", "client heart:")]
    [InlineData("c?", "")]
    [InlineData("?=1", ":1")]
    public void PairsAreReadInTheirOrder(string text, string expected) =>
        Assert.Equal(expected, string.Join(' ', SocketChatProtocol.ParseParams(text).Select(pair => $"{pair.Key}:{pair.Value}")));

    [Fact]
    public void ATemplateGivesItsCommandOnly()
    {
        Assert.Equal("x?k=v&m=n", SocketChatProtocol.Build("x?a=1", new() { ["k"] = "v", ["m"] = "n" }));
        Assert.Equal("client connect", SocketChatProtocol.Build(SocketChatProtocol.ConnectCommand, []));
    }

    [Theory]
    [InlineData("ab#cd|e#", "ab cde")]
    [InlineData("#|##|abc|def|#", "abcdef")]
    [InlineData("渔村#渔|村#", "渔村 渔村")]
    public void PiecesBecomeLines(string pieces, string expected)
    {
        var bytes = Encoding.UTF8.GetBytes(pieces.Replace("|", ""));
        Assert.Equal(expected, string.Join(' ', Lines(pieces.Split('|').Select(Encoding.UTF8.GetBytes))));
        Assert.Equal(expected, string.Join(' ', Lines(bytes.Select(one => new[] { one }))));
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 1)]
    public void ALineThatIsTooLongGoesWithItsTail(int excess, int expected)
    {
        var line = Encoding.UTF8.GetBytes(new string('a', LineBuffer.BufferSize - 1 + excess) + "#next#");
        Assert.Equal(expected, Lines(line.Chunk(50_000)).Count());
        Assert.Equal("next", Lines(line.Chunk(1 << 16)).Last());
    }

    static IEnumerable<string> Lines(IEnumerable<byte[]> pieces)
    {
        var buffer = new LineBuffer();
        foreach (var piece in pieces)
            for (int done = 0, count; done < piece.Length; done += count)
            {
                count = Math.Min(piece.Length - done, buffer.Free.Length);
                piece.AsMemory(done, count).CopyTo(buffer.Free);
                foreach (var line in buffer.Take(count)) yield return line;
            }
    }
}
