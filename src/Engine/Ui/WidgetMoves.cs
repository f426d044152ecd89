namespace Engine;

/// <summary>Tweens for the properties of widgets.</summary>
public static class WidgetMoves
{
    public static Tween FadeTo(this FadeGroup group, float alpha, float seconds) =>
        Tween.Float(group.Object, () => group.Alpha, value => group.Alpha = value, alpha, seconds);

    public static Tween FadeTo(this Graphic graphic, float alpha, float seconds) =>
        Tween.Float(graphic.Object, () => graphic.Colour.A, value => graphic.Colour = graphic.Colour.WithAlpha(value), alpha, seconds);

    public static Tween FillTo(this Image image, float fill, float seconds) =>
        Tween.Float(image.Object, () => image.Fill, value => image.Fill = value, fill, seconds);

    /// <summary>
    /// Moves a widget into a slot, which immediately becomes its parent. While moving, the widget has its own canvas: otherwise the widgets
    /// in later slots would cover it.
    /// </summary>
    public static Tween MoveInto(this SceneObject widget, SceneObject slot, float seconds)
    {
        var order = widget.GetInParents<Canvas>()!.Order;
        var canvas = widget.Add<Canvas>();
        canvas.Order = order;
        widget.SetParent(slot, keepWorldPose: true);
        return widget.MoveTo(slot.Position, seconds).Then(canvas.Destroy);
    }

    /// <summary>Shows a new text letter by letter.</summary>
    public static Tween Type(this Text text, string value, float seconds)
    {
        text.Value = value;
        text.LettersShown = 0;
        return Tween.Float(text.Object, () => 0, shown => text.LettersShown = (int)shown, text.LetterCount, seconds).With(Ease.Linear);
    }
}
