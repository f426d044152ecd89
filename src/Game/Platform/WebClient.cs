namespace Game.Platform;

/// <summary>The response of a web server. <see cref="Error"/> is null after a success.</summary>
internal sealed record WebAnswer(byte[] Bytes, string? Error)
{
    public string Text => new StreamReader(new MemoryStream(Bytes)).ReadToEnd(); // StreamReader skips a byte order mark
}

/// <summary>Sends HTTP requests in the background. Errors and timeouts do not throw: <see cref="WebAnswer.Error"/> holds them.</summary>
internal static class WebClient
{
    /// <summary>Size limits for responses, in bytes.</summary>
    public const int MaxTextBytes = 1 << 20, MaxSoundBytes = 1 << 25;

    static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan }; // Send has its own timeout

    /// <summary>Time limit for a request, from sending it to receiving the whole response.</summary>
    public static TimeSpan RequestTimeout { get; set; } = TimeSpan.FromSeconds(30);

    /// <summary>Sends a request and returns the whole response.</summary>
    /// <param name="maxBytes">size limit in bytes; a longer response is an error</param>
    public static async Task<WebAnswer> Send(
        HttpMethod method, string url, HttpContent? content = null, CancellationToken cancellation = default, int maxBytes = MaxTextBytes)
    {
        using var timeout = CancellationTokenSource.CreateLinkedTokenSource(cancellation);
        timeout.CancelAfter(RequestTimeout);
        try
        {
            using var request = new HttpRequestMessage(method, url) { Content = content };
            using var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, timeout.Token);
            await response.Content.LoadIntoBufferAsync(maxBytes, timeout.Token);
            var bytes = await response.Content.ReadAsByteArrayAsync(timeout.Token);
            return new WebAnswer(bytes, response.IsSuccessStatusCode ? null : $"HTTP status {(int)response.StatusCode}");
        }
        catch (Exception exception)
        {
            var error = timeout.IsCancellationRequested ? $"No answer within {RequestTimeout.TotalSeconds} s" : exception.Message;
            return new WebAnswer([], error);
        }
    }
}
