namespace Game.Tests.Platform;

/// <summary>A publisher's platform that does nothing but remember what it was asked. Tests post the outcomes.</summary>
sealed class TestPlatform : XSdkPlatformBase
{
    public List<string> Events { get; } = [];

    /// <summary>The answer to every code.</summary>
    public string CodeReply { get; set; } = "";

    public override void RedeemCode(string code, Action<string> onOk, Action<int, string> onFail) => onOk(CodeReply);

    public string DeviceId { get; set; } = "";
    public override string GetDeviceID() => DeviceId;

    public override string GetAdSlotId(string placement) => "123456789";

    public override void SendEvent(string name, IReadOnlyDictionary<string, object> parameters) =>
        Events.Add($"{name} {string.Join(" ", parameters.Skip(3).Select(parameter => $"{parameter.Key}={parameter.Value}"))}".TrimEnd());
}
