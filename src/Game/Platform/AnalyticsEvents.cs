namespace Game.Platform;

/// <summary>What the game tells the publisher about its players. Without a platform nothing is sent.</summary>
public static partial class AnalyticsEvents
{
    public const string ChannelCode = "tkqv";

    const string VideoAd = "激励视频";

    /// <summary>Empty until the platform has reported one.</summary>
    public static string DeviceId { get; set; } = "";

    /// <summary>The parameters that every event begins with.</summary>
    public static OrderedDictionary<string, object> CommonParams() => new()
    {
        ["app_id"] = GameSettings.Current.AppId,
        ["os"] = "android",
        ["channel"] = ChannelCode,
    };

    public static void LogInit(int initId, string initName, int initResult, string initError, string network) =>
        Send("init", ("initid", initId), ("initname", initName), ("initresult", initResult), ("initerror", initError), ("network", network));

    /// <summary>A panel shows a video button.</summary>
    public static void LogAdButtonShow(string placement, string category)
    {
        Log.Info($"Log_button_show : {placement}");
        SendAd("button_show", ("ad_position", placement), ("ad_position_type", category), Slot);
    }

    /// <summary>Shows or hides a video button, and reports it when it appears.</summary>
    public static void ShowVideoButton(Button button, bool show, string placement, string category)
    {
        if (show && !button.Object.IsActiveSelf) LogAdButtonShow(placement, category);
        button.Object.SetActive(show);
    }

    public static void LogAdButtonClick(string placement, string category) =>
        SendAd("button_click", ("ad_position", placement), ("ad_position_type", category), Slot);

    public static void LogAdShow(string placement, string category, string sceneDescribe)
    {
        Log.Info($"Log_show : {placement}");
        SendAd("show", ("ad_position", placement), ("ad_position_type", category), Slot, ("slot_scene", "0"), ("slot_scene_describe", sceneDescribe));
    }

    public static void LogAdShowEnd(string placement, string category, string result)
    {
        Log.Info($"Log_show_end : {placement}, {result}");
        SendAd("show_end", ("ad_position", placement), ("ad_position_type", category), Slot, ("result", result));
    }

    public static void LogAdRequest()
    {
        Log.Info("Log_request");
        SendAd("request", Slot);
    }

    /// <summary>A video has been loaded, code "2000", or could not be.</summary>
    public static void LogAdSend(string code)
    {
        SendAd("send", Slot, ("ad_code", code), ("result", code == "2000" ? "成功" : "失败"));
        Log.Info($"Log_send : {code}");
    }

    public static void LogLevelUp(int oldLevel, int newLevel) => Send("levelup", ("aflevel", oldLevel), ("beflevel", newLevel));

    /// <summary>Sent in whole minutes, counted in seconds.</summary>
    public static void LogTotalOnlineTime(int seconds)
    {
        Log.Info($"在线时长：{seconds}秒");
        Send("totalonlinetime", ("onlinetime", seconds / 60 * 60));
    }

    public static void LogGuide(int guideId, string guideDesc) => Send("guide", ("guideid", guideId), ("guidedesc", guideDesc));

    public static void LogTask(string taskType, string taskId, string taskName, string taskDesc, int taskResult) =>
        Send("task", ("tasktype", taskType), ("taskid", taskId), ("taskname", taskName), ("taskdesc", taskDesc), ("taskresult", taskResult));

    public static void LogUnlock(string unlockType, string unlockId, string unlockName) =>
        Send("unlock", ("unlocktype", unlockType), ("unlockid", unlockId), ("unlockname", unlockName));

    public static void LogSuperBig(string startOrEnd, int superBigId) =>
        Send("superbig_start_end", ("start_or_end", startOrEnd), ("superbig_id", superBigId));

    public static void LogSpringCommitFish(int commitCount, string reward, int onlineTime, int seaId, int taskId) =>
        Send("spring2023_commitfish", ("commit_count", commitCount), ("reward", reward), ("onlinetime", onlineTime), ("sea_id", seaId), ("task_id", taskId));

    static (string, object) Slot => ("slot_id", XSdk.Instance.GetAdSlotId(VideoAd));

    static void SendAd(string name, params (string, object)[] values) => Send(name, [("ad_type", VideoAd), .. values]);

    static void Send(string name, params (string Key, object Value)[] values)
    {
        var parameters = CommonParams();
        foreach (var (key, value) in values) parameters.Add(key, value);
        XSdk.Instance.SendEvent(name, parameters);
    }
}
