namespace Game.Platform;

/// <summary>The player's test group. It chooses the design tables and the tutorial.</summary>
public static partial class AnalyticsEvents
{
    const string GroupA = "velmor_testA1222", GroupB = "velmor_testB1222";

    public static string AbGroup { get; private set; } = "";

    public static bool IsGroupA => AbGroup == GroupA;
    public static bool IsGroupB => AbGroup == GroupB;
    public static bool IsGroupAOrB => IsGroupA || IsGroupB;
}
