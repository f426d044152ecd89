namespace Game.Ui;

/// <summary>A ring of twelve dots that turns in real time: something is on its way.</summary>
public sealed class LoadingRing : Component
{
    const int DotCount = 12;
    const float Radius = 92.3f;
    const float DegreesPerSecond = 100;

    protected override void Created()
    {
        for (var i = 0; i < DotCount; i++)
        {
            var (x, y) = MathF.SinCos(i * MathF.Tau / DotCount);
            var dot = new SceneObject("circle", Object) { LocalPosition = new Vector3(x, y, 0) * Radius }.Add<XCircleImage>();
            dot.Rect.Size = new Vector2(Math.Min(21 + i, 30.6f));
            dot.Colour = Colour.White.WithAlpha(0.08f * (i + 1));
        }
    }

    protected override void Frame() => Object.LocalRotation *= Angles.FromEuler(new Vector3(0, 0, -DegreesPerSecond * Time.RealDelta));
}
