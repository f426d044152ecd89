namespace Game.OldQuarter;

/// <summary>A developer tool for testing strokes. A drag over the object scratches a line into its mud.</summary>
public sealed class Erase : Component, IPressHandler
{
    bool isPressed;

    /// <summary>End of the last stroke in the coordinates of the mud layer; null before the first stroke of a drag.</summary>
    Vector2? lastPoint;

    public MudLayer Layer { get; set; } = null!;
    public float LineWidth { get; set; } = 0.1f;

    void IPressHandler.OnPress(PointerEvent press) => isPressed = true;

    void IPressHandler.OnRelease(PointerEvent release)
    {
        isPressed = false;
        lastPoint = null;
    }

    protected override void Frame()
    {
        if (!isPressed) return;
        if (Rays.Nearest(Camera.Main!.RayThrough(Pointer.Position)) is not { } hit) return;
        if (hit.Object != Object) return;
        var localHit = Layer.Object.ToLocal(hit.Point);
        var point = new Vector2(localHit.X, localHit.Z);
        if (point == lastPoint) return;
        Scratch(lastPoint ?? point, point);
        lastPoint = point;
    }

    /// <summary>Removes the mud along a line. Its ends are in the coordinates of the mud layer, with the origin in the middle.</summary>
    void Scratch(Vector2 start, Vector2 end)
    {
        var texture = Layer.Texture;
        var pixelCounts = new Vector2(texture.Width, texture.Height);
        for (var y = 0; y < texture.Height; y++)
        {
            for (var x = 0; x < texture.Width; x++)
            {
                var pixelCentre = new Vector2(x + 0.5f, y + 0.5f);
                var shareOfLayer = pixelCentre / pixelCounts; // 0 to 1
                var point = (shareOfLayer - new Vector2(0.5f)) * Layer.Size;
                var isOnLine = DistanceToSegment(point, start, end) <= LineWidth / 2;
                if (isOnLine) texture[x, y] = default; // transparent
            }
        }
        texture.Apply();
    }

    static float DistanceToSegment(Vector2 point, Vector2 start, Vector2 end)
    {
        var segment = end - start;
        if (segment == default) return Vector2.Distance(point, start);
        var nearestShare = Math.Clamp(Vector2.Dot(point - start, segment) / segment.LengthSquared(), 0, 1);
        return Vector2.Distance(point, start + segment * nearestShare);
    }
}
