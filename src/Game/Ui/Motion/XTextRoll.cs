namespace Game.Ui.Motion;

/// <summary>Lets the digits of the text on its object spin before they settle.</summary>
public sealed class XTextRoll : Component
{
    readonly List<Routine> rolls = [];

    /// <param name="color">The opening tag of a colour, or nothing.</param>
    /// <param name="steps">how many texts are shown, the final one included</param>
    /// <param name="interval">seconds for each of them</param>
    public void RollTo(string finalText, string color = "", Action? onDone = null, int steps = 6, float interval = 0.03f) =>
        rolls.Add(StartRoutine(Roll(Object.Get<Text>()!, finalText, color, onDone, steps, interval)));

    /// <summary>Stops where it is. What should happen at the end does not.</summary>
    public void Close() => rolls.ForEach(roll => roll.Stop());

    static IEnumerator<Wait?> Roll(Text label, string finalText, string color, Action? onDone, int steps, float interval)
    {
        var start = Time.Real;
        for (var step = 1; step < steps; step++)
        {
            Show(string.Concat(finalText.Select(AnyDigitFor)));
            yield return Wait.Until(() => Time.Real >= start + step * interval);
        }
        Show(finalText);
        onDone?.Invoke();

        void Show(string text) => label.Value = color == "" ? text : color + text + XGameConsts.ColorEnd;
    }

    static char AnyDigitFor(char character) => char.IsAsciiDigit(character) ? (char)Luck.Source.Next('1', '9') : character;
}
