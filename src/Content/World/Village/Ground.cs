namespace Content.World.Village;

/// <summary>The shape of the village's ground: where the shore runs, how high the land is, and where grass grows.</summary>
static class Ground
{
    const float SeaBed = -0.8f;

    /// <summary>Distances to the shore are capped at this value, because nothing depends on larger ones.</summary>
    const float MaxShoreDistance = 4;

    /// <summary>Distance between neighbouring points of the grid that holds the distances to the shore.</summary>
    const float GridStep = 0.1f;

    static readonly Vector2 gridStart = new(-16, -12);
    static readonly float[,] shoreDistances = MeasureShoreDistances(columns: 321, rows: 361);
    static readonly Vector2[] road = PointsAlong(new Curve(VillagePlan.Road, closed: true));

    /// <summary>
    /// Bare ground around each building except the storage pool, which stands in the water. The half size does not include the rounded
    /// edge.
    /// </summary>
    static readonly (Vector2 Middle, Vector2 HalfSize)[] yards =
    [
        Yard(RabbitEventConsts.FishPondId, 2.7f, 2.3f), Yard(RabbitEventConsts.TransportTeamId, 2.9f, 1.9f),
        Yard(RabbitEventConsts.FishMarketId, 4.6f, 2.1f), Yard(RabbitEventConsts.AquariumId, 2.7f, 2.5f),
        Yard(RabbitEventConsts.BroadcastId, 1.3f, 1.3f),
    ];

    /// <summary>Returns the z of the water's edge at a given x. Land is at larger z.</summary>
    public static float ShoreZ(float x)
    {
        // on each side of the storage pool a headland, and beyond it a bay
        var leftHeadland = Smooth(-2.4f, -4.6f, x);
        var leftBay = 0.9f * Smooth(-5.6f, -8.5f, x);
        var rightHeadland = 1.1f * Smooth(2.4f, 4.2f, x);
        var rightBay = 1.6f * Smooth(5.6f, 8, x);
        var z = -3.8f - leftHeadland + leftBay - rightHeadland + rightBay;
        z += 0.16f * MathF.Sin(x * 1.9f + 0.4f) + 0.08f * MathF.Sin(x * 4.1f); // small irregularities

        // straight along the quay behind the storage pool
        const float quayZ = -2.2f;
        var quayShare = Smooth(3.1f, 2.2f, MathF.Abs(x));
        return z + (quayZ - z) * quayShare;
    }

    /// <summary>Returns the distance to the shore, negative in the water.</summary>
    public static float DistanceToShore(float x, float z)
    {
        // interpolates between four points of the grid; the upper limits leave room for the next point
        var gridX = Math.Clamp((x - gridStart.X) / GridStep, 0, shoreDistances.GetLength(0) - 1.01f);
        var gridZ = Math.Clamp((z - gridStart.Y) / GridStep, 0, shoreDistances.GetLength(1) - 1.01f);
        var i = (int)gridX;
        var j = (int)gridZ;
        var near = float.Lerp(shoreDistances[i, j], shoreDistances[i + 1, j], gridX - i);
        var far = float.Lerp(shoreDistances[i, j + 1], shoreDistances[i + 1, j + 1], gridX - i);
        return float.Lerp(near, far, gridZ - j);
    }

    /// <summary>Returns the height of the ground, on land and under water. The water's surface is at 0.</summary>
    public static float Height(float x, float z)
    {
        var distance = DistanceToShore(x, z);
        var isLand = distance > 0;
        var levelHeight = isLand ? VillagePlan.GroundHeight : SeaBed;
        var slopeWidth = isLand ? 0.85f : 2.6f;
        var slope = 1 - Math.Clamp(MathF.Abs(distance) / slopeWidth, 0, 1); // 1 at the shore, 0 where the ground is level
        var height = levelHeight * (1 - slope * slope);

        // the hills behind the village rise in two steps
        var firstStep = Smooth(10.3f, 14.2f, z + 0.5f * MathF.Sin(x * 0.8f)) * 2.6f;
        var secondStep = Smooth(13.2f, 18.7f, z) * 3.2f;
        var hillsBehind = firstStep + secondStep;
        var hillsBeside = Smooth(6.6f, 10.5f, MathF.Abs(x + 0.2f)) * Smooth(-0.3f, 3.7f, z) * 1.7f;

        // where both kinds of hills overlap, the lower one adds only a quarter of its height
        return height + Math.Max(hillsBehind, hillsBeside) + 0.25f * Math.Min(hillsBehind, hillsBeside);
    }

    /// <summary>Returns the approximate distance to the edge of the grass: positive on grass, negative on bare ground.</summary>
    public static float DistanceToGrassEdge(float x, float z)
    {
        var distance = DistanceToShore(x, z) - 1.55f - 0.22f * Noise(x, z);
        var isHeadland = x > 2.6f && z < -0.3f;
        if (isHeadland) distance += 0.5f; // grass grows closer to the water on this headland
        return Math.Min(distance, DistanceToBareGround(x, z));
    }

    /// <summary>Returns the distance to the nearest road or yard, negative inside it.</summary>
    public static float DistanceToBareGround(float x, float z)
    {
        const float halfRoadWidth = 0.74f, yardCornerRadius = 0.35f;
        var point = new Vector2(x, z);

        // the strip between the two lanes of the road
        var distance = DistanceToSegment(point, new(-0.9f, -0.9f), new(0.72f, 1.55f)) - 0.45f;
        for (var i = 0; i < road.Length; i++)
        {
            var next = road[(i + 1) % road.Length];
            distance = Math.Min(distance, DistanceToSegment(point, road[i], next) - halfRoadWidth);
        }
        foreach (var (middle, halfSize) in yards)
        {
            var outside = Vector2.Max(Vector2.Zero, Vector2.Abs(point - middle) - halfSize);
            distance = Math.Min(distance, outside.Length() - yardCornerRadius);
        }
        return distance;
    }

    /// <summary>Returns smooth noise between about -1 and 1, always the same for the same point.</summary>
    public static float Noise(float x, float z) =>
        0.5f * MathF.Sin(x * 1.7f + 1.3f * MathF.Sin(z * 0.9f))
        + 0.35f * MathF.Sin(z * 2.3f + x * 0.6f)
        + 0.2f * MathF.Sin(x * 4.3f - z * 3.1f);

    /// <summary>The smoothstep function: rises from 0 at one bound to 1 at the other, which may be smaller.</summary>
    public static float Smooth(float from, float to, float value)
    {
        var share = Math.Clamp((value - from) / (to - from), 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>Returns a mesh builder whose origin lies on the ground at this point.</summary>
    public static MeshBuilder OnGround(this MeshBuilder mesh, float x, float z, float yaw = 0) => mesh.At(x, Height(x, z), z, yaw);

    static float DistanceToSegment(Vector2 point, Vector2 from, Vector2 to)
    {
        var along = to - from;
        var share = Math.Clamp(Vector2.Dot(point - from, along) / along.LengthSquared(), 0, 1);
        return (point - from - along * share).Length();
    }

    static (Vector2, Vector2) Yard(string building, float width, float depth)
    {
        var anchor = Array.Find(VillagePlan.Sites, site => site.Id == building)!.Anchor;
        return (new(anchor.X, anchor.Z), new(width / 2 - 0.3f, depth / 2 - 0.3f)); // 0.3 for the rounded edge
    }

    static Vector2[] PointsAlong(Curve curve)
    {
        const float step = 0.12f;
        var count = (int)(curve.Length / step);
        return [.. Enumerable.Range(0, count).Select(i => curve.PointAt(i * step)).Select(point => new Vector2(point.X, point.Z))];
    }

    /// <summary>Returns the distance to the shore for each point of the grid, negative in the water.</summary>
    static float[,] MeasureShoreDistances(int columns, int rows)
    {
        // the shoreline extends beyond the grid, because points near the sides may be closest to a part of the shore outside it
        const int margin = (int)(MaxShoreDistance / GridStep);
        var shore = Enumerable.Range(-margin, columns + 2 * margin)
            .Select(i => gridStart.X + i * GridStep)
            .Select(x => new Vector2(x, ShoreZ(x))).ToArray();

        var distances = new float[columns, rows];
        for (var i = 0; i < columns; i++)
            for (var j = 0; j < rows; j++)
            {
                var point = gridStart + new Vector2(i, j) * GridStep;
                var shoreIndex = i + margin; // index of the shore point at the same x
                var shoreZ = shore[shoreIndex].Y;
                var nearest = Math.Min(MaxShoreDistance, MathF.Abs(point.Y - shoreZ));

                // searches the shore in both directions while a closer point is still possible
                for (var step = 0; step < margin && step * GridStep <= nearest; step++)
                {
                    nearest = Math.Min(nearest, DistanceToSegment(point, shore[shoreIndex + step], shore[shoreIndex + step + 1]));
                    nearest = Math.Min(nearest, DistanceToSegment(point, shore[shoreIndex - step - 1], shore[shoreIndex - step]));
                }
                distances[i, j] = point.Y > shoreZ ? nearest : -nearest;
            }
        return distances;
    }
}
