namespace Content.World.Village;

/// <summary>The lie of the land: shore, height, and where grass grows.</summary>
static class Ground
{
    const float SeaBed = -0.8f;

    /// <summary>Farther from the shore than this nothing depends on the distance any more.</summary>
    const float FarFromShore = 4;

    const float GridStep = 0.1f;
    static readonly Vector2 gridStart = new(-16, -12);
    static readonly float[,] shoreDistances = MeasureShoreDistances(321, 361);
    static readonly Vector2[] road = Outline(new Curve(VillagePlan.Road, closed: true));

    /// <summary>Bare ground around each building; the basin stands in the water.</summary>
    static readonly (Vector2 Middle, Vector2 HalfSize)[] yards =
    [
        Yard(RabbitEventConsts.FishPondId, 2.7f, 2.3f), Yard(RabbitEventConsts.TransportTeamId, 2.9f, 1.9f), Yard(RabbitEventConsts.FishMarketId, 4.6f, 2.1f),
        Yard(RabbitEventConsts.AquariumId, 2.7f, 2.5f), Yard(RabbitEventConsts.BroadcastId, 1.3f, 1.3f),
    ];

    /// <summary>z of the water's edge.</summary>
    public static float Shore(float x)
    {
        var z = -3.8f - Smooth(-2.4f, -4.6f, x) + 0.9f * Smooth(-5.6f, -8.5f, x) - 1.1f * Smooth(2.4f, 4.2f, x) + 1.6f * Smooth(5.6f, 8, x);
        z += 0.16f * MathF.Sin(x * 1.9f + 0.4f) + 0.08f * MathF.Sin(x * 4.1f);
        var atBasin = Smooth(3.1f, 2.2f, MathF.Abs(x));
        return z + (-2.2f - z) * atBasin;
    }

    /// <summary>Distance to the shore, negative in the water.</summary>
    public static float FromShore(float x, float z)
    {
        var u = Math.Clamp((x - gridStart.X) / GridStep, 0, shoreDistances.GetLength(0) - 1.01f);
        var v = Math.Clamp((z - gridStart.Y) / GridStep, 0, shoreDistances.GetLength(1) - 1.01f);
        int i = (int)u, j = (int)v;
        var near = float.Lerp(shoreDistances[i, j], shoreDistances[i + 1, j], u - i);
        var far = float.Lerp(shoreDistances[i, j + 1], shoreDistances[i + 1, j + 1], u - i);
        return float.Lerp(near, far, v - j);
    }

    public static float Height(float x, float z)
    {
        var distance = FromShore(x, z);
        var slope = 1 - Math.Clamp(MathF.Abs(distance) / (distance > 0 ? 0.85f : 2.6f), 0, 1);
        var land = (distance > 0 ? VillagePlan.GroundHeight : SeaBed) * (1 - slope * slope);
        var behind = Smooth(10.3f, 14.2f, z + 0.5f * MathF.Sin(x * 0.8f)) * 2.6f + Smooth(13.2f, 18.7f, z) * 3.2f;
        var beside = Smooth(6.6f, 10.5f, MathF.Abs(x + 0.2f)) * Smooth(-0.3f, 3.7f, z) * 1.7f;
        return land + Math.Max(behind, beside) + 0.25f * Math.Min(behind, beside);
    }

    /// <summary>How deep a place lies in the grass; 0 at its edge, negative where the ground is bare.</summary>
    public static float GrassDepth(float x, float z)
    {
        var grass = FromShore(x, z) - 1.55f - 0.22f * Noise(x, z);
        if (x > 2.6f && z < -0.3f) grass = Math.Min(grass + 0.5f, 5);
        return Math.Min(grass, FromBareGround(x, z));
    }

    /// <summary>Distance to the nearest road or yard, negative on it.</summary>
    public static float FromBareGround(float x, float z)
    {
        var place = new Vector2(x, z);
        var distance = DistanceTo(place, new(-0.9f, -0.9f), new(0.72f, 1.55f)) - 0.45f;
        for (var i = 0; i < road.Length; i++) distance = Math.Min(distance, DistanceTo(place, road[i], road[(i + 1) % road.Length]) - 0.74f);
        foreach (var (middle, halfSize) in yards)
            distance = Math.Min(distance, Vector2.Max(Vector2.Zero, Vector2.Abs(place - middle) - halfSize).Length() - 0.35f);
        return distance;
    }

    /// <summary>Soft irregularities from about -1 to 1.</summary>
    public static float Noise(float x, float z) =>
        0.5f * MathF.Sin(x * 1.7f + 1.3f * MathF.Sin(z * 0.9f)) + 0.35f * MathF.Sin(z * 2.3f + x * 0.6f) + 0.2f * MathF.Sin(x * 4.3f - z * 3.1f);

    /// <summary>From 0 at one bound to 1 at the other, which may be the smaller one.</summary>
    public static float Smooth(float from, float to, float value)
    {
        var share = Math.Clamp((value - from) / (to - from), 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>A place on the ground from which to build.</summary>
    public static MeshBuilder OnGround(this MeshBuilder mesh, float x, float z, float yaw = 0) => mesh.At(x, Height(x, z), z, yaw);

    public static float DistanceTo(Vector2 point, Vector2 from, Vector2 to)
    {
        var along = to - from;
        var share = Math.Clamp(Vector2.Dot(point - from, along) / along.LengthSquared(), 0, 1);
        return (point - from - along * share).Length();
    }

    static (Vector2, Vector2) Yard(string building, float width, float depth)
    {
        var anchor = Array.Find(VillagePlan.Sites, site => site.Id == building)!.Anchor;
        return (new(anchor.X, anchor.Z), new(width / 2 - 0.3f, depth / 2 - 0.3f));
    }

    static Vector2[] Outline(Curve curve)
    {
        const float Step = 0.12f;
        return [.. Enumerable.Range(0, (int)(curve.Length / Step)).Select(i => curve.PointAt(i * Step)).Select(point => new Vector2(point.X, point.Z))];
    }

    static float[,] MeasureShoreDistances(int columns, int rows)
    {
        const int Reach = (int)(FarFromShore / GridStep);
        var shore = Enumerable.Range(-Reach, columns + 2 * Reach).Select(i => gridStart.X + i * GridStep).Select(x => new Vector2(x, Shore(x))).ToArray();
        var distances = new float[columns, rows];
        for (var i = 0; i < columns; i++)
            for (var j = 0; j < rows; j++)
            {
                var place = gridStart + new Vector2(i, j) * GridStep;
                var here = shore[i + Reach].Y;
                var nearest = Math.Min(FarFromShore, MathF.Abs(place.Y - here));
                for (var step = 0; step < Reach && step * GridStep <= nearest; step++)
                {
                    nearest = Math.Min(nearest, DistanceTo(place, shore[i + Reach + step], shore[i + Reach + step + 1]));
                    nearest = Math.Min(nearest, DistanceTo(place, shore[i + Reach - step - 1], shore[i + Reach - step]));
                }
                distances[i, j] = place.Y > here ? nearest : -nearest;
            }
        return distances;
    }
}
