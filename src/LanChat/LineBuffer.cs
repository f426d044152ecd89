using System.Text;

namespace LanChat;

/// <summary>Joins what arrives in pieces and gives out whole lines. Bytes are cut, not text: in UTF-8 no other character holds the byte of '#'.</summary>
internal sealed class LineBuffer
{
    public const char LineEnd = '#';

    /// <summary>The longest line, with its end. A longer one is left out.</summary>
    public const int BufferSize = 6291456;

    byte[] bytes = new byte[1 << 16];
    int begun;
    bool isTooLong;

    /// <summary>The place for the next bytes, behind the line that has begun.</summary>
    public Memory<byte> Free
    {
        get
        {
            if (begun == bytes.Length) Array.Resize(ref bytes, bytes.Length * 2);
            return bytes.AsMemory(begun);
        }
    }

    /// <summary>The lines that are complete with the bytes just written to <see cref="Free"/>.</summary>
    public IEnumerable<string> Take(int count)
    {
        var (start, next, end) = (0, begun, begun + count);
        while (bytes.AsSpan(next..end).IndexOf((byte)LineEnd) is >= 0 and var length)
        {
            next += length + 1;
            if (!isTooLong && next - start is > 1 and <= BufferSize) yield return Encoding.UTF8.GetString(bytes, start, next - start - 1);
            (start, isTooLong) = (next, false);
        }
        isTooLong |= end - start >= BufferSize;
        begun = isTooLong ? 0 : end - start;
        if (start > 0) bytes.AsSpan(start, begun).CopyTo(bytes);
    }
}
