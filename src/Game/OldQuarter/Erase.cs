namespace Game.OldQuarter;

/// <summary>A tool to try out strokes: a line is scratched into the mud layer of its object for as long as the finger stays on it.</summary>
public sealed class Erase : Component, IPressHandler
{
    bool isPressed;
    Vector2? lastPoint;

    public MudLayer Layer { get; set; } = null!;
    public float LineWidth { get; set; } = 0.1f;

    void IPressHandler.OnPress(PointerEvent press) => isPressed = true;
    void IPressHandler.OnRelease(PointerEvent release) => (isPressed, lastPoint) = (false, null);

    protected override void Frame()
    {
        if (!isPressed || Rays.Nearest(Camera.Main!.RayThrough(Pointer.Position)) is not { } hit || hit.Object != Object) return;
        var place = Layer.Object.ToLocal(hit.Point);
        var point = new Vector2(place.X, place.Z);
        if (point == lastPoint) return;
        Scratch(lastPoint ?? point, point);
        lastPoint = point;
    }

    void Scratch(Vector2 from, Vector2 to)
    {
        var picture = Layer.Texture;
        var size = new Vector2(picture.Width, picture.Height);
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
            {
                var point = (new Vector2(x + 0.5f, y + 0.5f) / size - new Vector2(0.5f)) * Layer.Size;
                if (Distance(point, from, to) <= LineWidth / 2) picture[x, y] = default;
            }
        picture.Apply();
    }

    /// <summary>Of a point from a line that has two ends.</summary>
    static float Distance(Vector2 point, Vector2 from, Vector2 to)
    {
        var way = to - from;
        var share = way == default ? 0 : Math.Clamp(Vector2.Dot(point - from, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(point, from + way * share);
    }
}
