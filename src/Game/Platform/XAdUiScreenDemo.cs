namespace Game.Platform;

/// <summary>The placeholder for an advertisement without a reward. It can be left after five seconds.</summary>
public sealed class XAdUiScreenDemo : XAdUiDemo
{
    const string Title = "插屏广告";

    public static void Show(Action onDone) => Show<XAdUiScreenDemo>(order: 20001, _ => onDone());

    protected override void Created()
    {
        Build(Title, duration: 5);
        CloseButton.Interactable = false;
    }

    protected override void Frame()
    {
        CountDown();
        CloseButton.Interactable = Finished;
    }

    protected override void Close() => End(isWatched: true);
}
