using System.Text;

namespace LanChat;

/// <summary>
/// Splits received data into lines. It looks for '#' in the bytes, not in the text, because a character may arrive in two parts. In
/// UTF-8 no other character contains that byte.
/// </summary>
internal sealed class LineBuffer
{
    public const char LineEnd = '#';

    /// <summary>Maximum length of a line in bytes, including the '#' at its end. Longer lines are dropped.</summary>
    public const int BufferSize = 6 * 1024 * 1024;

    byte[] bytes = new byte[1 << 16];
    int unfinishedLength; // bytes at the start of the buffer that belong to a line without an end yet
    bool isUnfinishedTooLong; // if so, the bytes of that line are dropped

    /// <summary>Free space for the next bytes. After writing to it, call <see cref="Take"/>.</summary>
    public Memory<byte> Free
    {
        get
        {
            if (unfinishedLength == bytes.Length) Array.Resize(ref bytes, bytes.Length * 2);
            return bytes.AsMemory(unfinishedLength);
        }
    }

    /// <summary>Returns the lines that are complete after <paramref name="count"/> bytes were written to <see cref="Free"/>.</summary>
    public IEnumerable<string> Take(int count)
    {
        var lineStart = 0;
        var searchStart = unfinishedLength; // the bytes before it contain no line end
        var end = unfinishedLength + count;
        while (true)
        {
            var lineEnd = Array.IndexOf(bytes, (byte)LineEnd, searchStart, end - searchStart);
            if (lineEnd < 0) break;
            var length = lineEnd - lineStart; // without the '#', which BufferSize includes
            var isValid = !isUnfinishedTooLong && length is > 0 and < BufferSize; // empty lines are left out
            if (isValid) yield return Encoding.UTF8.GetString(bytes, lineStart, length);
            isUnfinishedTooLong = false;
            lineStart = lineEnd + 1;
            searchStart = lineStart;
        }

        // moves the rest, an unfinished line, to the start of the buffer
        var restLength = end - lineStart;
        if (restLength >= BufferSize) isUnfinishedTooLong = true;
        unfinishedLength = isUnfinishedTooLong ? 0 : restLength;
        if (lineStart > 0) bytes.AsSpan(lineStart, unfinishedLength).CopyTo(bytes);
    }
}
