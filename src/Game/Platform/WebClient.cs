namespace Game.Platform;

/// <summary>What came back from a web server: a text, and what went wrong, if anything did.</summary>
internal sealed record WebAnswer(string Text, string? Error);

/// <summary>Asks web servers in the background. Whatever they do, the result is an answer, after half a minute at most.</summary>
internal static class WebClient
{
    const int LongestAnswer = 1 << 20;

    static readonly HttpClient client = new() { MaxResponseContentBufferSize = LongestAnswer, Timeout = Timeout.InfiniteTimeSpan };

    public static TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(30);

    public static async Task<WebAnswer> Send(HttpMethod method, string url, HttpContent? content = null, CancellationToken cancellation = default)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(cancellation);
        limit.CancelAfter(Patience);
        try
        {
            using var request = new HttpRequestMessage(method, url) { Content = content };
            using var response = await client.SendAsync(request, limit.Token);
            var text = await response.Content.ReadAsStringAsync(limit.Token);
            return new WebAnswer(text, response.IsSuccessStatusCode ? null : $"HTTP status {(int)response.StatusCode}");
        }
        catch (Exception exception)
        {
            return new WebAnswer("", limit.IsCancellationRequested ? $"No answer within {Patience.TotalSeconds} s" : exception.Message);
        }
    }
}
