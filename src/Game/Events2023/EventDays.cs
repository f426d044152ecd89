namespace Game.Events2023;

/// <summary>The days of an event, as the player reads them. The server may move them at any time.</summary>
static class EventDays
{
    public static void Show(Text label, (int First, int Last) days, string title = "活动时间:", string until = " ~ ") =>
        GameUtils.SetTextIfChanged(label, $"{title}{TimeUtil.FormatDate(days.First)}{until}{TimeUtil.FormatDate(days.Last)}");
}
