namespace Game.Ui.Motion;

/// <summary>Gives its object a fixed rotation in the world, even if the parent rotates.</summary>
[Unreached]
public sealed class XKeepGlobalRotation : Component
{
    /// <summary>The rotation in the world, in degrees.</summary>
    public Vector3 Euler { get; set; }

    protected override void LateFrame() => Object.Rotation = Angles.FromEuler(Euler);
}
