namespace Content.World.Kit;

/// <summary>Operations on closed outlines in a plane, given by their corners.</summary>
public static class Outlines
{
    /// <summary>Returns the outline, reversed if it runs clockwise.</summary>
    public static Vector2[] Counterclockwise(Vector2[] outline)
    {
        float doubleArea = 0; // negative for a clockwise outline
        for (var i = 0; i < outline.Length; i++) doubleArea += Cross(outline[i], outline[(i + 1) % outline.Length]);
        return doubleArea < 0 ? [.. outline.Reverse()] : outline;
    }

    /// <summary>Moves every corner of a counterclockwise outline inwards, or outwards if the distance is negative.</summary>
    public static Vector2[] Shrink(Vector2[] outline, float distance)
    {
        var count = outline.Length;
        return [.. outline.Select(MoveInwards)];

        Vector2 MoveInwards(Vector2 corner, int i)
        {
            var fromPrevious = Vector2.Normalize(corner - outline[(i + count - 1) % count]);
            var toNext = Vector2.Normalize(outline[(i + 1) % count] - corner);

            // sum of the normals of both sides, which points halfway between them
            var inward = new Vector2(-(fromPrevious.Y + toNext.Y), fromPrevious.X + toNext.X);
            var length = inward.Length();
            return length < 1e-4f ? corner : corner + inward / length * distance;
        }
    }

    /// <summary>
    /// Divides the area inside a counterclockwise outline into triangles, given by the indices of their corners. One by one, it cuts off
    /// corners whose triangle contains no other corner (ear clipping).
    /// </summary>
    public static List<(int, int, int)> Fill(Vector2[] outline)
    {
        var remaining = Enumerable.Range(0, outline.Length).ToList();
        var triangles = new List<(int, int, int)>();
        while (remaining.Count > 3)
        {
            var ear = FindEar();
            if (ear != null) triangles.Add(TriangleAt(ear.Value));
            // an outline that crosses itself may have no ear: then the first corner is removed, otherwise the loop would never end
            remaining.RemoveAt(ear ?? 0);
        }
        if (remaining.Count == 3) triangles.Add(TriangleAt(1));
        return triangles;

        int? FindEar()
        {
            for (var i = 0; i < remaining.Count; i++)
                if (IsEar(i)) return i;
            return null;
        }

        (int, int, int) TriangleAt(int i) =>
            (remaining[(i + remaining.Count - 1) % remaining.Count], remaining[i], remaining[(i + 1) % remaining.Count]);

        bool IsEar(int i)
        {
            var (a, b, c) = TriangleAt(i);
            var pointsOutwards = Turn(a, b, c) > 1e-9f;
            return pointsOutwards && remaining.TrueForAll(other => other == a || other == b || other == c || IsOutside(other, a, b, c));
        }

        bool IsOutside(int corner, int a, int b, int c) => Turn(a, b, corner) < 0 || Turn(b, c, corner) < 0 || Turn(c, a, corner) < 0;

        // positive if the path from a through b to c turns left
        float Turn(int a, int b, int c) => Cross(outline[b] - outline[a], outline[c] - outline[a]);
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
