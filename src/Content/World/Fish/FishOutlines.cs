namespace Content.World.Fish;

/// <summary>Side-view outlines of fish whose bodies do not follow the formulas of <see cref="FishBody"/>.</summary>
static class FishOutlines
{
    /// <summary>
    /// The outlines by shape. Each point has a position along the body, from 0 at the nose to 1 where the tail begins, and the heights of
    /// back and belly there, relative to half the fish's height.
    /// </summary>
    static readonly Dictionary<FishShape, Vector3[]> outlines = new()
    {
        [FishShape.BigHead] = Smooth(
            (0, -0.2f, -0.2f), (0.04f, 0.48f, -0.74f), (0.14f, 0.92f, -1), (0.28f, 1, -0.96f), (0.42f, 0.74f, -0.64f),
            (0.62f, 0.36f, -0.3f), (1, 0.16f, -0.12f)),
        [FishShape.Horse] = Smooth(
            (0, -0.42f, -0.42f), (0.05f, -0.08f, -0.66f), (0.2f, 0.3f, -0.74f), (0.36f, 0.86f, -0.86f), (0.5f, 1, -1),
            (0.75f, 0.6f, -0.6f), (1, 0.18f, -0.18f)),
        [FishShape.Knife] = Smooth(
            (0, -0.45f, -0.45f), (0.05f, 0.35f, -0.86f), (0.14f, 0.9f, -1), (0.24f, 1, -0.94f), (0.5f, 0.7f, -0.6f), (1, 0.12f, -0.1f)),
        [FishShape.Thread] = Smooth(
            (0, -0.2f, -0.2f), (0.07f, 0.55f, -0.7f), (0.2f, 1, -1), (0.36f, 0.76f, -0.72f), (0.55f, 0.36f, -0.32f),
            (0.78f, 0.13f, -0.1f), (1, 0.04f, -0.02f)),
        [FishShape.Drop] = Smooth(
            (0, -0.26f, -0.26f), (0.04f, 0.48f, -0.88f), (0.15f, 0.9f, -1), (0.3f, 1, -1), (0.5f, 0.74f, -0.94f), (0.75f, 0.26f, -0.66f),
            (1, -0.06f, -0.4f)),
        [FishShape.Rainbow] = Smooth(
            (0, -0.5f, -0.5f), (0.05f, 0.14f, -0.98f), (0.18f, 0.74f, -1), (0.46f, 1, -0.5f), (0.75f, 0.6f, -0.4f), (1, -0.14f, -0.6f)),
        [FishShape.Crescent] = Smooth(
            (0, 0.3f, 0.3f), (0.05f, 0.76f, -0.2f), (0.18f, 0.84f, -0.72f), (0.46f, 0.5f, -1), (0.75f, 0.5f, -0.56f), (1, 0.94f, 0.54f)),
        [FishShape.Vase] = Smooth(
            (0, -0.1f, -0.1f), (0.06f, 0.5f, -0.6f), (0.2f, 0.9f, -0.94f), (0.36f, 1, -1), (0.56f, 0.72f, -0.72f), (0.76f, 0.32f, -0.32f),
            (0.88f, 0.28f, -0.28f), (1, 0.5f, -0.5f)),
        [FishShape.Paunch] = Smooth(
            (0, 0.1f, 0.1f), (0.06f, 0.62f, -0.36f), (0.2f, 0.9f, -0.62f), (0.45f, 0.8f, -1.3f), (0.65f, 0.5f, -0.96f),
            (0.85f, 0.3f, -0.26f), (1, 0.26f, -0.14f)),
        [FishShape.Bowing] = Smooth(
            (0, -0.84f, -0.84f), (0.05f, 0, -1.36f), (0.18f, 0.64f, -1.4f), (0.45f, 0.98f, -0.74f), (0.7f, 0.84f, -0.16f),
            (1, 0.5f, 0.06f)),
    };

    /// <summary>Returns the outline for a shape, or null if the shape has none.</summary>
    public static Vector3[]? Find(FishShape shape) => outlines.GetValueOrDefault(shape);

    /// <summary>Returns the heights of back and belly at a position along the body.</summary>
    public static (float Back, float Belly) HeightsAt(Vector3[] outline, float t)
    {
        var x = MathF.Sqrt(t); // as in the points of the outline, see Smooth
        var next = 1;
        while (next < outline.Length - 1 && outline[next].X < x) next++;
        var (from, to) = (outline[next - 1], outline[next]);
        var point = Vector3.Lerp(from, to, (x - from.X) / (to.X - from.X));
        return (point.Y, point.Z);
    }

    /// <summary>Returns a smooth curve through the points. Its x is the square root of the position, which makes the nose round.</summary>
    static Vector3[] Smooth(params (float T, float Back, float Belly)[] points) =>
        Curves.Through([.. points.Select(point => new Vector3(MathF.Sqrt(point.T), point.Back, point.Belly))]);
}
