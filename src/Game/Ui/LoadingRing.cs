namespace Game.Ui;

/// <summary>A ring of twelve dots that turns in real time: something is on its way.</summary>
public sealed class LoadingRing : Component
{
    const int DotCount = 12;
    const float Radius = 92.3f;
    const float DegreesPerSecond = 100;

    /// <summary>The dots are white, and so is the paper of most panels.</summary>
    static readonly Colour shade = ((Colour)0x0E2C40).WithAlpha(0.6f);

    protected override void Created()
    {
        AddDisc(Vector3.Zero, 300, shade);
        for (var i = 0; i < DotCount; i++)
        {
            var (x, y) = MathF.SinCos(i * MathF.Tau / DotCount);
            AddDisc(new Vector3(x, y, 0) * Radius, Math.Min(21 + i, 30.6f), Colour.White.WithAlpha(0.08f * (i + 1)));
        }
    }

    void AddDisc(Vector3 place, float width, Colour colour)
    {
        var disc = new SceneObject("circle", Object) { LocalPosition = place }.Add<XCircleImage>();
        (disc.Rect.Size, disc.Colour) = (new Vector2(width), colour);
    }

    protected override void Frame() => Object.LocalRotation *= Angles.FromEuler(new Vector3(0, 0, -DegreesPerSecond * Time.RealDelta));
}
