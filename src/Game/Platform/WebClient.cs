namespace Game.Platform;

/// <summary>What came back from a web server, and what went wrong, if anything did.</summary>
internal sealed record WebAnswer(byte[] Bytes, string? Error)
{
    public string Text => new StreamReader(new MemoryStream(Bytes)).ReadToEnd();
}

/// <summary>Asks web servers in the background. Whatever they do, the result is an answer, after half a minute at most.</summary>
internal static class WebClient
{
    public const int LongestText = 1 << 20, LongestSound = 1 << 25;

    static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan };

    public static TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(30);

    /// <param name="longest">bytes; a longer answer is an error</param>
    public static async Task<WebAnswer> Send(
        HttpMethod method, string url, HttpContent? content = null, CancellationToken cancellation = default, int longest = LongestText)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(cancellation);
        limit.CancelAfter(Patience);
        try
        {
            using var request = new HttpRequestMessage(method, url) { Content = content };
            using var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, limit.Token);
            await response.Content.LoadIntoBufferAsync(longest, limit.Token);
            return new WebAnswer(await response.Content.ReadAsByteArrayAsync(limit.Token), response.IsSuccessStatusCode ? null : $"HTTP status {(int)response.StatusCode}");
        }
        catch (Exception exception)
        {
            return new WebAnswer([], limit.IsCancellationRequested ? $"No answer within {Patience.TotalSeconds} s" : exception.Message);
        }
    }
}
