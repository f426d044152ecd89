namespace Game.Ui.Motion;

/// <summary>Swells a little and shrinks again, without end: a button that wants to be pressed.</summary>
[Unreached]
public sealed class XBtnEffScale : Component
{
    [field: NotCopied]
    public Tween? Breath { get; private set; }

    public void Play() => Breath?.Play();

    protected override void Started() =>
        Breath = Object.ScaleTo(Object.LocalScale + new Vector3(0.05f, 0.05f, 0), 0.5f).Loop(andBack: true);
}
