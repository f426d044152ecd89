namespace Game.Ui.Motion;

/// <summary>Stays turned the same way in the world, whatever carries it.</summary>
[Unreached]
public sealed class XKeepGlobalRotation : Component
{
    /// <summary>Degrees.</summary>
    public Vector3 Euler { get; set; }

    protected override void LateFrame() => Object.Rotation = Angles.FromEuler(Euler);
}
