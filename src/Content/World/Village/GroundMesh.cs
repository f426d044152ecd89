using static Content.World.Kit.Palette;

namespace Content.World.Village;

/// <summary>The ground of the village: sand everywhere, partly covered by thin plates of grass with rounded edges.</summary>
static class GroundMesh
{
    /// <summary>Corners of the ground, as x and z.</summary>
    static readonly Vector2 frontLeft = new(-13, -10), backRight = new(13, 21);

    /// <summary>No grass grows closer to the sea than this z.</summary>
    const float GrassStart = -5.4f;

    /// <summary>Builds the surface of all land and of the sea floor, from sand in different colours.</summary>
    public static void BuildBeach(MeshBuilder mesh)
    {
        var size = backRight - frontLeft;
        mesh.Surface(stepsU: (int)(size.X / 0.2f), stepsV: (int)(size.Y / 0.2f), Surface, SurfaceColour, facing: Vector3.UnitY);

        // u and v run from 0 to 1 along x and z
        Vector2 PointAt(float u, float v) => frontLeft + new Vector2(u, v) * size;

        Vector3 Surface(float u, float v)
        {
            var point = PointAt(u, v);
            return new(point.X, Ground.Height(point.X, point.Y), point.Y);
        }

        Colour SurfaceColour(float u, float v)
        {
            var point = PointAt(u, v);
            var distance = Ground.DistanceToShore(point.X, point.Y);
            var wet = Ground.Smooth(0.55f, 0.05f, distance) * 0.75f;
            var underWater = Ground.Smooth(-0.1f, -1, distance);
            var inland = Ground.Smooth(1.4f, 3, distance);
            return Sand.Mix(WetSand, wet)
                .Mix(Shallow.Mix(Sand, 0.25f), underWater)
                .Mix(Earth.Mix(Sand, 0.62f), inland)
                .Times(1 + 0.025f * Ground.Noise(point.X * 2, point.Y * 2));
        }
    }

    // The grass is three plates: a lawn, and on it light and dark patches where the noise is high. Each is thicker than the one below.

    public static void BuildLawn(MeshBuilder mesh) =>
        BuildPlate(mesh, cell: 0.2f, thickness: 0.055f, Grass, Ground.DistanceToGrassEdge, rim: Grass.Times(0.8f));

    public static void BuildLightPatches(MeshBuilder mesh)
    {
        BuildPlate(mesh, cell: 0.25f, thickness: 0.062f, Grass.Mix(Lime, 0.55f), Cover);

        static float Cover(float x, float z) =>
            Math.Min(Ground.DistanceToGrassEdge(x, z) - 0.18f, Ground.Noise(x * 0.8f + 3, z * 0.8f) - 0.22f);
    }

    public static void BuildDarkPatches(MeshBuilder mesh)
    {
        BuildPlate(mesh, cell: 0.25f, thickness: 0.066f, Grass.Mix(Leaf, 0.5f), Cover);

        static float Cover(float x, float z) =>
            Math.Min(Ground.DistanceToGrassEdge(x, z) - 0.12f, Ground.Noise(x * 1.1f - 7, z * 1.1f + 2) - 0.62f);
    }

    /// <summary>
    /// Covers the ground with a thin plate of grass. Marching squares find its outline: in each cell of a grid, the plate is a polygon
    /// whose corners are the covered corners of the cell and the points where the outline crosses its sides.
    /// </summary>
    /// <param name="cell">side length of a grid cell</param>
    /// <param name="cover">a function of x and z that is positive where the plate lies</param>
    /// <param name="rim">colour of a rounded rim; null: no rim</param>
    static void BuildPlate(
        MeshBuilder mesh, float cell, float thickness, Colour colour, Func<float, float, float> cover, Colour? rim = null)
    {
        var start = new Vector2(frontLeft.X, GrassStart);
        var columns = (int)((backRight.X - start.X) / cell);
        var rows = (int)((backRight.Y - start.Y) / cell);
        var values = new float[columns + 1, rows + 1]; // values of cover at the corners of the cells
        for (var column = 0; column <= columns; column++)
            for (var row = 0; row <= rows; row++) values[column, row] = cover(start.X + column * cell, start.Y + row * cell);

        (int X, int Z)[] corners = [(0, 0), (1, 0), (1, 1), (0, 1)]; // of a cell
        var polygon = new List<Vector2>(); // the part of the current cell that the plate covers
        var cuts = new List<Vector2>(); // where the outline of the plate crosses the sides of the cell: none, two or four points
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < rows; row++)
            {
                FindPolygonAndCuts(column, row);
                for (var i = 1; i + 1 < polygon.Count; i++) // triangles from the first corner to all others
                    mesh.Triangle(Top(polygon[0]), Top(polygon[i]), Top(polygon[i + 1]), colour, facing: Vector3.UnitY);
                if (rim == null) continue;
                for (var i = 0; i + 1 < cuts.Count; i += 2) BuildRim(cuts[i], cuts[i + 1], rim.Value);
            }

        // walks once around a cell, from corner to corner
        void FindPolygonAndCuts(int column, int row)
        {
            polygon.Clear();
            cuts.Clear();
            for (var i = 0; i < corners.Length; i++)
            {
                var corner = corners[i];
                var (x, z) = (column + corner.X, row + corner.Z);
                var next = corners[(i + 1) % corners.Length];
                var (nextX, nextZ) = (column + next.X, row + next.Z);
                var value = values[x, z];
                var nextValue = values[nextX, nextZ];
                var from = start + new Vector2(x, z) * cell;
                var to = start + new Vector2(nextX, nextZ) * cell;

                if (value > 0) polygon.Add(from);
                var isCut = (value > 0) != (nextValue > 0);
                if (!isCut) continue;
                var cut = Vector2.Lerp(from, to, value / (value - nextValue)); // where cover is about 0
                polygon.Add(cut);
                cuts.Add(cut);
            }
        }

        // two strips between a and b: the upper one slants outwards, the lower one goes down into the ground
        void BuildRim(Vector2 a, Vector2 b, Colour dark)
        {
            var outwardA = Outward(a);
            var outwardB = Outward(b);
            var middleA = Above(a + outwardA * 0.045f, thickness * 0.55f);
            var middleB = Above(b + outwardB * 0.045f, thickness * 0.55f);
            var footA = Above(a + outwardA * 0.055f, -0.02f);
            var footB = Above(b + outwardB * 0.055f, -0.02f);
            mesh.Quad(Top(a), Top(b), middleB, middleA, dark.Mix(colour, 0.5f), facing: new(outwardA.X, 0.8f, outwardA.Y));
            mesh.Quad(middleA, middleB, footB, footA, dark, facing: new(outwardA.X, 0.1f, outwardA.Y));
        }

        // away from the plate, against the gradient of cover
        Vector2 Outward(Vector2 point)
        {
            const float delta = 0.05f;
            var gradient = new Vector2(
                cover(point.X + delta, point.Y) - cover(point.X - delta, point.Y),
                cover(point.X, point.Y + delta) - cover(point.X, point.Y - delta));
            return gradient.LengthSquared() < 1e-9f ? default : -Vector2.Normalize(gradient);
        }

        Vector3 Top(Vector2 point) => Above(point, thickness);

        static Vector3 Above(Vector2 point, float height) => new(point.X, Ground.Height(point.X, point.Y) + height, point.Y);
    }
}
