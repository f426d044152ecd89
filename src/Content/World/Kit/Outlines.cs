namespace Content.World.Kit;

/// <summary>Closed outlines in a plane.</summary>
public static class Outlines
{
    public static Vector2[] Counterclockwise(Vector2[] outline)
    {
        float area = 0;
        for (var i = 0; i < outline.Length; i++) area += Cross(outline[i], outline[(i + 1) % outline.Length]);
        return area < 0 ? [.. outline.Reverse()] : outline;
    }

    /// <summary>Moves every point of a counterclockwise outline inwards.</summary>
    public static Vector2[] Shrink(Vector2[] outline, float distance)
    {
        var count = outline.Length;
        return [.. outline.Select((point, i) =>
        {
            var before = Vector2.Normalize(point - outline[(i + count - 1) % count]);
            var after = Vector2.Normalize(outline[(i + 1) % count] - point);
            var inward = new Vector2(-(before.Y + after.Y), before.X + after.X);
            var length = inward.Length();
            return length < 1e-4f ? point : point + inward / length * distance;
        })];
    }

    /// <summary>Triangles that fill a counterclockwise outline, as indices of its points, found by cutting off ears.</summary>
    public static List<(int, int, int)> Fill(Vector2[] outline)
    {
        var left = Enumerable.Range(0, outline.Length).ToList();
        var triangles = new List<(int, int, int)>();
        while (left.Count > 3)
        {
            var ear = Enumerable.Range(0, left.Count).Cast<int?>().FirstOrDefault(i => IsEar(i!.Value));
            if (ear is { } tip) triangles.Add(Around(tip));
            left.RemoveAt(ear ?? 0);
        }
        if (left.Count == 3) triangles.Add(Around(1));
        return triangles;

        (int, int, int) Around(int i) => (left[(i + left.Count - 1) % left.Count], left[i], left[(i + 1) % left.Count]);

        bool IsEar(int i)
        {
            var (a, b, c) = Around(i);
            if (Turn(a, b, c) <= 1e-9f) return false;
            return left.TrueForAll(other => other == a || other == b || other == c
                || Turn(a, b, other) < 0 || Turn(b, c, other) < 0 || Turn(c, a, other) < 0);
        }

        float Turn(int a, int b, int c) => Cross(outline[b] - outline[a], outline[c] - outline[a]);
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
