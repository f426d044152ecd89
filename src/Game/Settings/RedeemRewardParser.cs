using System.Text.Json;

namespace Game.Settings;

/// <summary>Reads what the platform answers to a code: <c>{"tools": [{"name": …, "key": …, "count": …}]}</c></summary>
public static class RedeemRewardParser
{
    /// <summary>All presents, or none at all when one of them cannot be read.</summary>
    public static List<RedeemReward>? Parse(string reply)
    {
        try
        {
            using var document = JsonDocument.Parse(reply);
            return [.. document.RootElement.GetProperty("tools").EnumerateArray().Select(Read)];
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or KeyNotFoundException or FormatException or OverflowException)
        {
            return null;
        }
    }

    static RedeemReward Read(JsonElement tool)
    {
        var reward = new RedeemReward(Text("name"), Text("key"), long.Parse(tool.GetProperty("count").ToString()));
        Log.Info($"key:{reward.Key}   name:{reward.Name}  num:{reward.Count}");
        return reward;

        string Text(string name) => tool.GetProperty(name).GetString() ?? throw new FormatException();
    }
}
