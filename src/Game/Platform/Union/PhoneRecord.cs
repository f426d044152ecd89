namespace Game.Platform.Union;

/// <summary>A plain data object of the publisher's SDK: a dictionary of its fields by name.</summary>
/// <param name="type">its class in the SDK; only needed for objects that are passed to the SDK</param>
public sealed class PhoneRecord(string type = "") : Dictionary<string, object?>
{
    public string Type => type;

    /// <summary>Returns a text field, or "" if there is no text field of that name.</summary>
    public string Text(string name) => this.GetValueOrDefault(name) as string ?? "";
}
