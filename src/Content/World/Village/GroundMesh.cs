using static Content.World.Kit.Palette;

namespace Content.World.Village;

/// <summary>Sand everywhere, and on it thin plates of grass with rounded edges.</summary>
static class GroundMesh
{
    static readonly Vector2 near = new(-13, -10), far = new(13, 21);

    /// <summary>South of this there is only sand and sea.</summary>
    const float GrassStart = -5.4f;

    public static void Beach(MeshBuilder mesh)
    {
        var size = far - near;
        Vector2 Place(float u, float v) => near + new Vector2(u, v) * size;
        mesh.Surface((int)(size.X / 0.2f), (int)(size.Y / 0.2f), (u, v) =>
        {
            var place = Place(u, v);
            return new(place.X, Ground.Height(place.X, place.Y), place.Y);
        }, (u, v) =>
        {
            var place = Place(u, v);
            var distance = Ground.FromShore(place.X, place.Y);
            return Sand.Mix(WetSand, Ground.Smooth(0.55f, 0.05f, distance) * 0.75f)
                .Mix(Shallow.Mix(Sand, 0.25f), Ground.Smooth(-0.1f, -1, distance))
                .Mix(Earth.Mix(Sand, 0.62f), Ground.Smooth(1.4f, 3, distance))
                .Times(1 + 0.025f * Ground.Noise(place.X * 2, place.Y * 2));
        }, Vector3.UnitY);
    }

    public static void Lawn(MeshBuilder mesh) => Plate(mesh, 0.2f, 0.055f, Grass, Ground.GrassDepth, edge: Grass.Times(0.8f));

    public static void LightPatches(MeshBuilder mesh) => Plate(mesh, 0.25f, 0.062f, Grass.Mix(Lime, 0.55f),
        (x, z) => Math.Min(Ground.GrassDepth(x, z) - 0.18f, Ground.Noise(x * 0.8f + 3, z * 0.8f) - 0.22f));

    public static void DarkPatches(MeshBuilder mesh) => Plate(mesh, 0.25f, 0.066f, Grass.Mix(Leaf, 0.5f),
        (x, z) => Math.Min(Ground.GrassDepth(x, z) - 0.12f, Ground.Noise(x * 1.1f - 7, z * 1.1f + 2) - 0.62f));

    /// <summary>Covers all ground where a function is positive, cutting the cells of a grid along its zero line.</summary>
    static void Plate(MeshBuilder mesh, float cell, float thickness, Colour colour, Func<float, float, float> cover, Colour? edge = null)
    {
        int columns = (int)((far.X - near.X) / cell), rows = (int)((far.Y - GrassStart) / cell);
        var start = new Vector2(near.X, GrassStart);
        var values = new float[columns + 1, rows + 1];
        for (var i = 0; i <= columns; i++)
            for (var j = 0; j <= rows; j++) values[i, j] = cover(start.X + i * cell, start.Y + j * cell);

        Vector3 Up(Vector2 place, float above) => new(place.X, Ground.Height(place.X, place.Y) + above, place.Y);
        (int, int)[] corners = [(0, 0), (1, 0), (1, 1), (0, 1)];
        var covered = new List<Vector2>();
        var cut = new List<Vector2>();
        for (var i = 0; i < columns; i++)
            for (var j = 0; j < rows; j++)
            {
                covered.Clear();
                cut.Clear();
                for (var k = 0; k < 4; k++)
                {
                    var ((a, b), (c, d)) = (corners[k], corners[(k + 1) % 4]);
                    float value = values[i + a, j + b], next = values[i + c, j + d];
                    Vector2 from = start + new Vector2(i + a, j + b) * cell, to = start + new Vector2(i + c, j + d) * cell;
                    if (value > 0) covered.Add(from);
                    if (value > 0 == next > 0) continue;
                    var crossing = Vector2.Lerp(from, to, value / (value - next));
                    covered.Add(crossing);
                    cut.Add(crossing);
                }
                for (var k = 1; k + 1 < covered.Count; k++)
                    mesh.Triangle(Up(covered[0], thickness), Up(covered[k], thickness), Up(covered[k + 1], thickness), colour, Vector3.UnitY);
                if (edge is { } lip)
                    for (var k = 0; k + 1 < cut.Count; k += 2) Lip(cut[k], cut[k + 1], lip);
            }

        void Lip(Vector2 a, Vector2 b, Colour dark)
        {
            Vector2 outA = Outward(a), outB = Outward(b);
            var middle = thickness * 0.55f;
            mesh.Quad(Up(a, thickness), Up(b, thickness), Up(b + outB * 0.045f, middle), Up(a + outA * 0.045f, middle), dark.Mix(colour, 0.5f), new(outA.X, 0.8f, outA.Y));
            mesh.Quad(Up(a + outA * 0.045f, middle), Up(b + outB * 0.045f, middle), Up(b + outB * 0.055f, -0.02f), Up(a + outA * 0.055f, -0.02f), dark, new(outA.X, 0.1f, outA.Y));
        }

        Vector2 Outward(Vector2 place)
        {
            const float Nearby = 0.05f;
            var rise = new Vector2(
                cover(place.X + Nearby, place.Y) - cover(place.X - Nearby, place.Y),
                cover(place.X, place.Y + Nearby) - cover(place.X, place.Y - Nearby));
            return rise.LengthSquared() < 1e-9f ? default : -Vector2.Normalize(rise);
        }
    }
}
