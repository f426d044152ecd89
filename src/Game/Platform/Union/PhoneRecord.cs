namespace Game.Platform.Union;

/// <summary>Named values that go to the publisher's library or come from it.</summary>
public sealed class PhoneRecord(string type = "") : Dictionary<string, object?>
{
    /// <summary>The library's own class for them.</summary>
    public string Type => type;

    public string Text(string name) => this.GetValueOrDefault(name) as string ?? "";
}
