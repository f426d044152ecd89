namespace Game.Platform;

/// <summary>
/// Base class of the placeholders for full-screen ads. They are built in code, without a template. The countdown runs in real time, because
/// the game may be paused meanwhile. The callback of Show always runs, even if the scene ends first.
/// </summary>
public abstract class XAdUiDemo : Component
{
    // Anchors for AddWidget.
    protected static readonly Vector2 Middle = new(0.5f), TopRight = new(1), BottomLeft = new(0), BottomRight = new(1, 0);

    internal static readonly Colour Black = 0;
    static readonly Vector2 cornerSize = new(147);

    Action<bool>? onDone;
    float remaining; // in seconds

    protected bool Finished { get; private set; }
    protected SceneObject SafePanel { get; private set; } = null!;
    protected Text TitleText { get; private set; } = null!;
    protected Text TimerText { get; private set; } = null!;
    protected Button CloseButton { get; private set; } = null!;

    /// <summary>Opens a placeholder.</summary>
    /// <param name="order">drawing order; higher values are drawn on top</param>
    /// <param name="onDone">receives whether the ad was watched to the end</param>
    protected static void Show<T>(int order, Action<bool> onDone) where T : XAdUiDemo, new() => Open<T>(order).onDone = onDone;

    internal static T Open<T>(int order) where T : Component, new()
    {
        var screen = new SceneObject(typeof(T).Name);
        screen.Add<Canvas>().Order = order;
        return screen.Add<T>();
    }

    protected void Build(string title, float seconds)
    {
        remaining = seconds;
        var background = new SceneObject("bg", Object).Add<Image>();
        background.Rect.Size = Screen.Size;
        background.Colour = Black;
        SafePanel = MakeSafePanel(Object);
        TitleText = MakeText("text", SafePanel, new Vector2(500, 200), Middle, title, fontSize: 50);

        // the transparent button lies over the countdown
        TimerText = MakeText("timer_text", SafePanel, cornerSize, TopRight, "", fontSize: 50);
        CloseButton = MakeButton("closeBtn", SafePanel, cornerSize, TopRight, Colour.Clear, Close);
    }

    /// <summary>Called when the player taps the close button.</summary>
    protected abstract void Close();

    /// <summary>Advances the countdown by one frame. Shows the remaining seconds, or "X" when the ad is over.</summary>
    protected void CountDown(string suffix = "")
    {
        Finished = remaining <= 0;
        if (!Finished) remaining -= Time.RealDelta;
        TimerText.Value = Finished ? "X" : FormatCountdown((int)remaining) + suffix;
    }

    protected void End(bool isWatched)
    {
        Object.Destroy();
        RunCallback(isWatched);
    }

    protected sealed override void Destroyed() => RunCallback(isWatched: false); // does nothing if End has already run

    void RunCallback(bool isWatched)
    {
        var callback = onDone;
        onDone = null;
        callback?.Invoke(isWatched);
    }

    internal static string FormatCountdown(int seconds) => GameUtils.PadNumber(seconds, 2);

    internal static SceneObject MakeSafePanel(SceneObject parent) => new SceneObject("Panel", parent).Add<XFitSafeArea>().Object;

    internal static Text MakeText(
        string name, SceneObject parent, Vector2 size, Vector2 anchor, string value, float fontSize, Vector2 offset = default)
    {
        var text = AddWidget<Text>(name, parent, size, anchor, offset);
        text.Value = value;
        text.FontSize = fontSize;
        text.Wraps = true;
        return text;
    }

    internal static Button MakeButton(
        string name, SceneObject parent, Vector2 size, Vector2 anchor, Colour colour, Action? onClick, Vector2 offset = default)
    {
        var image = AddWidget<Image>(name, parent, size, anchor, offset);
        image.Colour = colour;
        var button = image.Object.Add<Button>();
        button.Clicked += onClick;
        return button;
    }

    /// <summary>Adds a widget to a parent and aligns the same point of both rectangles.</summary>
    /// <param name="anchor">the point to align, from (0, 0), bottom left, to (1, 1), top right</param>
    protected static T AddWidget<T>(string name, SceneObject parent, Vector2 size, Vector2 anchor, Vector2 offset = default)
        where T : Widget, new()
    {
        var widget = new SceneObject(name, parent).Add<T>();
        widget.Rect.Size = size;
        widget.Rect.Pivot = anchor;
        var parentRect = parent.Get<Rect>()!;
        var position = parentRect.Min + parentRect.Size * anchor + offset;
        widget.Object.LocalPosition = new Vector3(position, 0);
        return widget;
    }
}
