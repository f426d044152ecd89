namespace Game.Ui.Motion;

/// <summary>Turns about the vertical axis, whichever way its object leans.</summary>
[Unreached]
public sealed class Rotate : Component
{
    const float DegreesPerSecond = 100;

    protected override void Frame() => Object.Euler += new Vector3(0, DegreesPerSecond * Time.Delta, 0);
}
