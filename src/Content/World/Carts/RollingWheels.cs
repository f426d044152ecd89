namespace Content.World.Carts;

/// <summary>Turns wheels by the way that they have gone.</summary>
sealed class RollingWheels : Component
{
    const float Radius = 0.15f;

    [NotCopied] Vector3 lastPlace;
    [NotCopied] float way;

    public SceneObject[] Wheels { get; set; } = [];

    protected override void Shown() => lastPlace = Object.Position;

    protected override void LateFrame()
    {
        if (!Stage.IsDrawn || Object.Position == lastPlace) return;
        var step = Object.Position - lastPlace;
        lastPlace += step;
        way = (way + step.Length()) % (Radius * MathF.Tau);
        foreach (var wheel in Wheels) wheel.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, way / Radius);
    }
}
