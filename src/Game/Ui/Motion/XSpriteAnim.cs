namespace Game.Ui.Motion;

/// <summary>Shows pictures one after the other on the image beside it.</summary>
public sealed class XSpriteAnim : Component
{
    float elapsed;
    int shown;

    public Sprite[] Frames { get; set; } = [];
    public float FramesPerSecond { get; set; } = 10;
    public bool IsBackwards { get; set; }
    public bool Loops { get; set; } = true;

    /// <summary>Clears itself at the end, unless the pictures go round.</summary>
    public bool Playing { get; set; }

    protected override void Frame()
    {
        if (!Playing || Frames.Length == 0) return;
        elapsed += Time.Delta;
        for (; Playing && elapsed >= 1 / FramesPerSecond; elapsed -= 1 / FramesPerSecond) Step();
    }

    void Step()
    {
        var next = shown + (IsBackwards ? -1 : 1);
        if (!Loops && (next < 0 || next >= Frames.Length))
        {
            Playing = false;
            return;
        }
        shown = (next + Frames.Length) % Frames.Length;
        Object.Get<Image>()!.Sprite = Frames[shown];
    }
}
