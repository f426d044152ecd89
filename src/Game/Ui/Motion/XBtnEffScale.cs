namespace Game.Ui.Motion;

/// <summary>Makes a button grow and shrink slightly in an endless loop, to draw attention to it.</summary>
[Unreached]
public sealed class XBtnEffScale : Component
{
    /// <summary>The endless animation, or null before the first frame.</summary>
    [field: NotCopied]
    public Tween? Breath { get; private set; }

    public void Play() => Breath?.Play();

    protected override void Started() =>
        Breath = Object.ScaleTo(Object.LocalScale + new Vector3(0.05f, 0.05f, 0), 0.5f).Loop(backAndForth: true);
}
