namespace Game.Ui;

/// <summary>Below an <see cref="XFitSafeArea"/>: a background that reaches behind the cut-out again, up to the edge of the screen.</summary>
public sealed class XFitSafeAreaAnti : Component
{
    protected override void Started()
    {
        if (Object.Parent?.GetInParents<XFitSafeArea>() is not { } safe) return;
        var area = safe.AppliedArea;
        area.Height = Screen.Height - area.Y;
        XFitSafeArea.Cover(Object, area);
    }
}
