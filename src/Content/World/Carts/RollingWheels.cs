namespace Content.World.Carts;

/// <summary>Turns the wheels of a cart to match the distance it has moved.</summary>
sealed class RollingWheels : Component
{
    const float Radius = 0.15f;

    [NotCopied] Vector3 lastPosition;
    [NotCopied] float rolledDistance; // distance within the current turn of a wheel

    public SceneObject[] Wheels { get; set; } = [];

    protected override void Shown() => lastPosition = Object.Position;

    protected override void LateFrame()
    {
        if (!Stage.IsDrawn || Object.Position == lastPosition) return;
        var step = Object.Position - lastPosition;
        lastPosition += step;
        rolledDistance = (rolledDistance + step.Length()) % (Radius * MathF.Tau);
        foreach (var wheel in Wheels) wheel.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, rolledDistance / Radius);
    }
}
