namespace Game.Ui.Relays;

/// <summary>
/// Takes a tap and hands it on to what lies below its object, front to back. Nothing passes through an object that is named
/// "Panel" and takes no taps itself.
/// </summary>
[Unreached]
public sealed class XPassEvent : Component, IClickHandler
{
    bool isPassing;

    /// <summary>So many get the tap.</summary>
    public int MaxPasses { get; set; } = 1;

    void IClickHandler.OnClick(PointerEvent click)
    {
        if (isPassing) return;
        isPassing = true;
        var passed = 0;
        foreach (var hit in PointerEvents.HitsAt(click.Position))
        {
            if (hit == Object || !hit.IsAlive()) continue;
            if (PointerEvents.Send<IClickHandler>(hit, handler => handler.OnClick(click))) Log.Info("XPassEvent Execute Ret True");
            else if (hit.Name is "Panel" or "panel") Log.Info("XPassEvent Touch can't through Panel");
            else continue;
            if (++passed >= MaxPasses) break;
        }
        isPassing = false;
    }
}
