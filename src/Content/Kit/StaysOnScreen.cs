namespace Content.Kit;

/// <summary>Centres its object on the parent, but shifts it sideways if it would leave the screen.</summary>
public sealed class StaysOnScreen : Layout
{
    const float Margin = 20;

    public override void Apply()
    {
        var parentX = Object.Parent!.Position.X;
        var maxX = MathF.Max(0, (Screen.Width - Rect.Width) / 2 - Margin);
        Object.LocalPosition = Object.LocalPosition with { X = Math.Clamp(parentX, -maxX, maxX) - parentX };
    }
}
