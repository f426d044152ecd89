namespace Game.Platform;

/// <summary>
/// A placeholder that covers the screen like a real advertisement, built without a template. It counts in real time, for
/// the game stands still below it, and it always answers, also when its scene ends.
/// </summary>
public abstract class XAdUiDemo : Component
{
    protected static readonly Vector2 Middle = new(0.5f), TopRight = new(1), BottomLeft = new(0), BottomRight = new(1, 0);
    static readonly Vector2 cornerSize = new(147);

    Action<bool>? onDone;
    float remaining;

    protected bool Finished { get; private set; }
    protected SceneObject SafePanel { get; private set; } = null!;
    protected Text TitleText { get; private set; } = null!;
    protected Text TimerText { get; private set; } = null!;
    protected Button CloseButton { get; private set; } = null!;

    /// <summary>Hears whether it was watched.</summary>
    protected static void Show<T>(int order, Action<bool> onDone) where T : XAdUiDemo, new() => Open<T>(order).onDone = onDone;

    internal static T Open<T>(int order) where T : Component, new()
    {
        var screen = new SceneObject(typeof(T).Name);
        screen.Add<Canvas>().Order = order;
        return screen.Add<T>();
    }

    protected void Build(string title, float duration)
    {
        remaining = duration;
        var ground = new SceneObject("bg", Object).Add<Image>();
        (ground.Rect.Size, ground.Colour) = (Screen.Size, 0);
        SafePanel = MakeSafePanel(Object);
        TitleText = MakeText("text", SafePanel, new Vector2(500, 200), Middle, title, 50);
        TimerText = MakeText("timer_text", SafePanel, cornerSize, TopRight, "", 50);
        CloseButton = MakeButton("closeBtn", SafePanel, cornerSize, TopRight, Colour.Clear, Close);
    }

    protected abstract void Close();

    protected void CountDown(string suffix = "")
    {
        Finished = remaining <= 0;
        if (!Finished) remaining -= Time.RealDelta;
        TimerText.Value = Finished ? "X" : FormatCountdown((int)remaining) + suffix;
    }

    protected void End(bool isWatched)
    {
        Object.Destroy();
        Answer(isWatched);
    }

    protected sealed override void Destroyed() => Answer(false);

    void Answer(bool isWatched)
    {
        var callback = onDone;
        onDone = null;
        callback?.Invoke(isWatched);
    }

    internal static string FormatCountdown(int seconds) => GameUtils.PadNumber(seconds, 2);

    internal static SceneObject MakeSafePanel(SceneObject parent) => new SceneObject("Panel", parent).Add<XFitSafeArea>().Object;

    internal static Text MakeText(string name, SceneObject parent, Vector2 size, Vector2 corner, string value, float fontSize, Vector2 offset = default)
    {
        var text = Place<Text>(name, parent, size, corner, offset);
        (text.Value, text.FontSize, text.Wraps) = (value, fontSize, true);
        return text;
    }

    internal static Button MakeButton(string name, SceneObject parent, Vector2 size, Vector2 corner, Colour colour, Action? onClick, Vector2 offset = default)
    {
        var image = Place<Image>(name, parent, size, corner, offset);
        image.Colour = colour;
        var button = image.Object.Add<Button>();
        button.Clicked += onClick;
        return button;
    }

    /// <summary>Puts a corner, or the middle, of a widget on the same one of its parent.</summary>
    protected static T Place<T>(string name, SceneObject parent, Vector2 size, Vector2 corner, Vector2 offset = default) where T : Widget, new()
    {
        var widget = new SceneObject(name, parent).Add<T>();
        (widget.Rect.Size, widget.Rect.Pivot) = (size, corner);
        var room = parent.Get<Rect>()!;
        widget.Object.LocalPosition = new Vector3(room.Min + room.Size * corner + offset, 0);
        return widget;
    }
}
