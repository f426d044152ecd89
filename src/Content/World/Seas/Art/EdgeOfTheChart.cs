using Content.World.Animals;
using Content.World.Life;
using static Content.World.Kit.Palette;

namespace Content.World.Seas.Art;

/// <summary>A cold sea with ice floes and penguins.</summary>
static class EdgeOfTheChart
{
    static readonly WaterColours water = SeaTheme.Colours(0x78DCE8, 0x2C78C0);

    /// <summary>Height of a floe of size 1, and the y of its lower end, which is under water.</summary>
    const float FloeHeight = 0.46f, FloeBottom = -0.28f;

    static readonly (float X, float Z, float Size)[] floes =
        [(-4.35f, 5.6f, 1.35f), (4.2f, 4.2f, 1.15f), (-4.1f, -0.8f, 0.95f), (4.15f, -3, 1.05f), (-4.2f, -6.4f, 1.15f), (4, -7.9f, 0.9f)];

    public static readonly SeaTheme Theme = new(Build, water, AddLife);

    static void Build(MeshBuilder mesh)
    {
        for (var i = 0; i < floes.Length; i++)
        {
            var (x, z, size) = floes[i];
            BuildFloe(mesh.At(x, FloeBottom, z).Scale(size), side: MathF.Sign(x), seed: i + 1);
        }
        foreach (var (i, side, z) in SeaBed.Zigzag(14)) // small pieces of ice
        {
            var piece = mesh.At(side * mesh.Random(3.5f, 4.3f), -0.12f, z, yaw: i * 64);
            piece.Cylinder(mesh.Random(0.14f, 0.32f), 0.14f, height: 0.2f, segments: 7, Shallow.Mix(Foam, 0.6f), top: Foam, bevel: 0.02f);
        }
        foreach (var (i, x, z) in SeaBed.Scatter(5))
        {
            mesh.Shallows(x, z, radiusX: 2.4f, radiusZ: 1.5f, yaw: i * 35, Shallow.Mix(water.Sea, 0.3f), water.Sea);
            BuildSunkenIce(mesh.At(x, SeaBed.Top - 0.06f, z, yaw: i * 50).Glow(150), seed: i);
        }
    }

    /// <summary>A floe with two peaks.</summary>
    /// <param name="side">-1 if the higher peak is on the left, 1 if it is on the right</param>
    static void BuildFloe(MeshBuilder mesh, int side, int seed)
    {
        mesh.Cylinder(0.85f, 0.78f, FloeHeight, segments: 9, Shallow.Mix(Foam, 0.55f), top: Foam, bevel: 0.06f);
        var peak = mesh.At(side * 0.2f, 0.4f, 0.3f, yaw: seed * 50);
        peak.Rock(0.5f, height: 0.85f, 0.42f, Shallow.Mix(Foam, 0.6f), seed + 9);
        peak.At(-0.35f, 0, -0.1f).Rock(0.3f, height: 0.42f, 0.28f, Foam.Times(0.97f), seed + 20);
    }

    /// <summary>Three flat pieces of ice, deep enough for boats to sail over them.</summary>
    static void BuildSunkenIce(MeshBuilder mesh, int seed)
    {
        mesh.Rock(0.7f, height: 0.2f, 0.5f, Shallow.Mix(Foam, 0.5f), seed + 30);
        mesh.At(0.85f, 0, 0.2f).Rock(0.36f, height: 0.14f, 0.3f, Shallow.Mix(Foam, 0.35f), seed + 40);
        mesh.At(-0.6f, 0, 0.55f).Rock(0.28f, height: 0.12f, 0.24f, Shallow.Mix(Foam, 0.35f), seed + 50);
    }

    static void AddLife(SceneObject sea)
    {
        foreach (var floe in floes[..5]) // the last one is empty
            for (var i = 0; i < 2; i++) AddPenguin(sea, floe, i);
        sea.AddShoal(new(0.8f, 0, 3.4f), fishId: 10030, count: 7, length: 0.44f, seconds: 27);
        sea.AddShoal(new(-0.9f, 0, -3.6f), fishId: 10036, count: 7, length: 0.44f, seconds: -31);
    }

    /// <summary>Adds a penguin that stands on a floe and faces the middle of the sea.</summary>
    /// <param name="number">0 or 1 on each floe</param>
    static void AddPenguin(SceneObject sea, (float X, float Z, float Size) floe, int number)
    {
        // both stand on the side of the floe towards the middle of the sea, the second one nearer to the player
        var side = MathF.Sign(floe.X);
        var x = floe.X - side * (0.52f - 0.24f * number) * floe.Size;
        var z = floe.Z - (0.1f + 0.3f * number) * floe.Size;
        var top = FloeHeight * floe.Size + FloeBottom;
        var penguin = sea.AddPart("penguin", new(x, top, z), Models.Mesh(AnimalMeshes.BuildPenguin));
        penguin.LocalEuler = new(0, 180 + side * (20 + 25 * number), 0);
        penguin.AddShadow(0.13f, 0.13f);
        var waddle = penguin.Add<Rocking>();
        waddle.Roll = 9;
        waddle.Pitch = 2;
        waddle.Rise = 0.012f;
    }
}
