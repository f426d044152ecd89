namespace Game.Ui.Motion;

/// <summary>Rotates its object about the object's own axes.</summary>
public sealed class XRotSelf : Component
{
    public Vector3 Axis { get; set; }

    /// <summary>Degrees per second for an <see cref="Axis"/> of length 1.</summary>
    public float Speed { get; set; }

    protected override void Frame() => Object.LocalRotation *= Angles.FromEuler(Axis * Speed * Time.Delta);
}
