namespace Game.Ui.Motion;

/// <summary>Plays a sequence of pictures on the image of its object.</summary>
public sealed class XSpriteAnim : Component
{
    float elapsed;
    int currentFrame;

    public Sprite[] Frames { get; set; } = [];
    public float FramesPerSecond { get; set; } = 10;
    public bool IsBackwards { get; set; }
    public bool Loops { get; set; } = true;

    /// <summary>Whether the sequence runs. Without <see cref="Loops"/> this becomes false at its end.</summary>
    public bool Playing { get; set; }

    protected override void Frame()
    {
        if (!Playing || Frames.Length == 0) return;
        elapsed += Time.Delta;
        var frameSeconds = 1 / FramesPerSecond;
        while (Playing && elapsed >= frameSeconds)
        {
            ShowNextFrame();
            elapsed -= frameSeconds;
        }
    }

    void ShowNextFrame()
    {
        var next = currentFrame + (IsBackwards ? -1 : 1);
        var isPastEnd = next < 0 || next >= Frames.Length;
        if (isPastEnd && !Loops)
        {
            Playing = false;
            return;
        }
        currentFrame = (next + Frames.Length) % Frames.Length; // wraps around at both ends
        Object.Get<Image>()!.Sprite = Frames[currentFrame];
    }
}
