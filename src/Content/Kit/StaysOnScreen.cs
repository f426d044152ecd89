namespace Content.Kit;

/// <summary>Hangs over its parent, but moves aside when it would leave the screen.</summary>
public sealed class StaysOnScreen : Layout
{
    const float Margin = 20;

    public override void Apply()
    {
        var parent = Object.Parent!.Position.X;
        var free = MathF.Max(0, (Screen.Width - Rect.Width) / 2 - Margin);
        Object.LocalPosition = Object.LocalPosition with { X = Math.Clamp(parent, -free, free) - parent };
    }
}
