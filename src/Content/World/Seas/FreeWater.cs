namespace Content.World.Seas;

/// <summary>
/// Keeps track of which parts of a sea are free. Each fish or shoal occupies an area with <see cref="OwnWater"/>, so that fish do not swim
/// through each other, reefs or rocks. This component belongs to the object that shows the scenery of the sea.
/// </summary>
sealed class FreeWater : Component
{
    // The visible part of a sea, divided into square cells. Sizes are along x and z.
    const float CellSize = 0.2f;
    const int Columns = 39, Rows = 98;
    static readonly Vector2 visibleSize = new Vector2(Columns, Rows) * CellSize;

    /// <summary>Height of the lowest fins. Fish can swim over anything lower.</summary>
    const float LowestFin = -0.38f;

    /// <summary>Areas that are never free: the middle of each, relative to the middle of the sea, and its size.</summary>
    static readonly (Vector3 Middle, Vector2 Size)[] reserved =
    [
        (new(-3.3f, 0, -4.8f), new(1, 5)), (new(3.3f, 0, -4.8f), new(1, 5)), // below the buttons at both edges
        (new(0, 0, 8.7f), new(7.6f, 2)), // below the money and the task
        (new(-2.1f, 0, 0), new(2.4f, 2)), // for the golden fish of Treasures, which announce a net trip
    ];

    static readonly List<FreeWater> all = [];

    /// <summary>How many things occupy each cell.</summary>
    [NotCopied] readonly int[,] users = new int[Columns, Rows];

    /// <summary>A rectangle of cells.</summary>
    public readonly record struct Area(int Left, int Low, int Width, int Height)
    {
        /// <summary>The middle, relative to the middle of the sea.</summary>
        public Vector3 Middle => new(
            (Left + Width / 2f) * CellSize - visibleSize.X / 2,
            0,
            (Low + Height / 2f) * CellSize - visibleSize.Y / 2);
    }

    /// <summary>Returns the <see cref="FreeWater"/> of the sea around a place, or null in front of the village.</summary>
    public static FreeWater? Around(Vector3 place)
    {
        const float reach = 15;
        return all.Find(water => MathF.Abs(water.Object.Position.Z - place.Z) < reach);
    }

    protected override void Created()
    {
        all.Add(this);
        foreach (var view in Object.GetAll<MeshView>())
            foreach (var vertex in view.Mesh!.Vertices) OccupyCellBehind(vertex.Position);
        foreach (var (middle, size) in reserved) AddUsers(AreaAround(middle, size), 1);
    }

    protected override void Destroyed() => all.Remove(this);

    /// <summary>Occupies the cell that a point of the scenery hides from the player.</summary>
    void OccupyCellBehind(Vector3 point)
    {
        var isAfloat = point.Y is >= 0 and < 0.05f; // leaves and petals
        if (point.Y < LowestFin || isAfloat) return;
        var hidden = new Vector3(point.X, 0, point.Z + point.Y); // the camera looks down at 45 degrees
        var (column, row, _, _) = AreaAround(hidden, size: default);
        var isVisible = column is >= 0 and < Columns && row is >= 0 and < Rows;
        if (isVisible) users[column, row] = 1;
    }

    /// <summary>Occupies the free area nearest to a place or, if none is free, the one with the fewest users.</summary>
    /// <param name="place">relative to the middle of the sea</param>
    public Area Occupy(Vector3 place, Vector2 size)
    {
        // tries all areas of this size, and takes the one with the lowest cost: its squared distance, plus a high cost for each user
        const int costPerUser = 100_000; // more than any squared distance
        var wanted = AreaAround(place, size);
        var best = wanted;
        var lowestCost = int.MaxValue;
        for (var left = 0; left <= Columns - wanted.Width; left++)
            for (var low = 0; low <= Rows - wanted.Height; low++)
            {
                var x = left - wanted.Left;
                var z = low - wanted.Low;
                var squaredDistance = x * x + z * z; // in cells
                if (squaredDistance >= lowestCost) continue; // no need to count the users
                var area = wanted with { Left = left, Low = low };
                var tooManyUsers = lowestCost / costPerUser + 1; // an area with this many costs more than the best one so far
                var cost = squaredDistance + costPerUser * CountUsers(area, limit: tooManyUsers);
                if (cost >= lowestCost) continue;
                lowestCost = cost;
                best = area;
            }
        AddUsers(best, 1);
        return best;
    }

    public void Leave(Area area) => AddUsers(area, -1);

    /// <summary>Counts the users of an area, but only up to a limit, which saves most of the time.</summary>
    int CountUsers(Area area, int limit)
    {
        var count = 0;
        for (var column = area.Left; column < area.Left + area.Width; column++)
            for (var row = area.Low; row < area.Low + area.Height; row++)
            {
                count += users[column, row];
                if (count >= limit) return count;
            }
        return count;
    }

    void AddUsers(Area area, int count)
    {
        for (var column = area.Left; column < area.Left + area.Width; column++)
            for (var row = area.Low; row < area.Low + area.Height; row++) users[column, row] += count;
    }

    static Area AreaAround(Vector3 middle, Vector2 size) => new(
        Left: (int)MathF.Floor((middle.X + (visibleSize.X - size.X) / 2) / CellSize),
        Low: (int)MathF.Floor((middle.Z + (visibleSize.Y - size.Y) / 2) / CellSize),
        Width: (int)MathF.Ceiling(size.X / CellSize),
        Height: (int)MathF.Ceiling(size.Y / CellSize));
}
