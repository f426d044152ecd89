namespace Game.Tests.Platform;

/// <summary>A publisher's platform that records the game's analytics events. Tests post the outcomes of videos themselves.</summary>
sealed class TestPlatform : XSdkPlatformBase
{
    /// <summary>The events in order, each with its parameters except the common ones: "levelup aflevel=3 beflevel=4".</summary>
    public List<string> Events { get; } = [];

    /// <summary>The platform's answer to every redeem code.</summary>
    public string CodeReply { get; set; } = "";

    public override void RedeemCode(string code, Action<string> onOk, Action<int, string> onFail) => onOk(CodeReply);

    public string DeviceId { get; set; } = "";
    public override string GetDeviceID() => DeviceId;

    public override string GetAdSlotId(string placement) => "123456789";

    public override void SendEvent(string name, IReadOnlyDictionary<string, object> parameters)
    {
        var ownParameters = parameters.Skip(AnalyticsEvents.CommonParams().Count);
        var words = ownParameters.Select(parameter => $"{parameter.Key}={parameter.Value}").Prepend(name);
        Events.Add(string.Join(' ', words));
    }
}
