namespace Game.Ui.Motion;

/// <summary>Makes its object pop in when it first appears: it quickly grows to full size.</summary>
[Unreached]
public sealed class XUiPop : Component
{
    protected override void Started()
    {
        var size = Object.LocalScale;
        Object.LocalScale = new Vector3(0.2f, 0.2f, 1);
        Object.ScaleTo(size, 0.17f).With(Ease.OutBack);
    }
}
