namespace Game.Ui;

/// <summary>Extends a background inside an <see cref="XFitSafeArea"/> up to the top of the screen, behind the cut-out.</summary>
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
