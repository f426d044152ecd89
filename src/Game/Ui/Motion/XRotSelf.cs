namespace Game.Ui.Motion;

/// <summary>Spins about its own axes.</summary>
public sealed class XRotSelf : Component
{
    public Vector3 Axis { get; set; }

    /// <summary>Degrees a second for an axis of length 1.</summary>
    public float Speed { get; set; }

    protected override void Frame() => Object.LocalRotation *= Angles.FromEuler(Axis * Speed * Time.Delta);
}
