namespace Game.Tests.Platform;

public sealed class ErrorReportTests : StageTest
{
    public override void Dispose()
    {
        GameSettings.Current = new GameSettings();
        base.Dispose();
    }

    [Fact]
    public void TheFirstErrorOfARunIsReportedOnce_AsItIs()
    {
        using var server = new TestWebServer(_ => "HTTP/1.1 500 Broken\r\n\r\n");
        GameSettings.Current = new GameSettings { ErrorLogBaseUrl = server.Address.TrimEnd('/') };
        new SceneObject("TesselLogEvent").Add<XTesselLogEvent>();
        Log.Warning("A warning");
        Log.Error("鱼 & chips\n100% #1");
        Log.Error("Another error");
        for (var i = 0; i < 300; i++)
        {
            Frames();
            Thread.Sleep(1);
        }
        var address = Assert.Single(server.Requests).Split(' ')[1];
        const string path = "/trovk_log/trovk/index.php/order/err?err=";
        Assert.StartsWith(path, address);
        var report = Uri.UnescapeDataString(address[path.Length..]);
        Assert.StartsWith("[velmor] pp_version = 0.0.3 \n onlinetime = 0 \n condition = 鱼 & chips\n100% #1 \n stackTrace = ", report);
        Assert.EndsWith(" \n platform = android", report);
    }
}
