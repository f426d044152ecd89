namespace Game.Ui;

/// <summary>The pop-up panels that are open now, by name.</summary>
public static class DialogManager
{
    static readonly Dictionary<string, XDialog> openDialogs = [];

    public static bool HasOpenDialog => openDialogs.Count > 0;

    /// <summary>Nothing is open or on its way. Whoever wants to open something unasked waits for this.</summary>
    public static bool IsQuiet => !HasOpenDialog && !XLoadingMgr.IsShowing;

    public static bool IsOpen(string name) => openDialogs.ContainsKey(name);

    public static void Register(XDialog dialog)
    {
        if (!dialog.IsAlive() || dialog.DialogName == "") return;
        Log.Info(openDialogs.TryAdd(dialog.DialogName, dialog)
            ? $"打开了UI：{dialog.DialogName},  目前开启ui数{openDialogs.Count}"
            : $"重复打开Dialog name:{dialog.DialogName}");
    }

    /// <summary>Takes the name away, whichever panel it stands for.</summary>
    public static void Unregister(XDialog dialog)
    {
        if (openDialogs.Remove(dialog.DialogName)) Log.Info($"关闭了UI：{dialog.DialogName},  目前开启ui数{openDialogs.Count}");
    }
}
