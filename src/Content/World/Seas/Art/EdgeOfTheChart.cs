using Content.World.Animals;
using Content.World.Life;
using static Content.World.Kit.Palette;

namespace Content.World.Seas.Art;

/// <summary>Where the chart ends: floes of ice, and penguins that look after whoever passes.</summary>
static class EdgeOfTheChart
{
    static readonly WaterColours water = SeaTheme.Colours(0x8AD6E4, 0x3F86B8);
    static readonly (float X, float Z, float Size)[] floes = [(-4.35f, 5.6f, 1.35f), (4.2f, 4.2f, 1.15f), (-4.1f, -0.8f, 0.95f), (4.15f, -3, 1.05f), (-4.2f, -6.4f, 1.15f), (4, -7.9f, 0.9f)];

    public static readonly SeaTheme Theme = new(Build, water, AddLife);

    static void Build(MeshBuilder mesh)
    {
        for (var seed = 1; seed <= floes.Length; seed++)
        {
            var (x, z, size) = floes[seed - 1];
            var floe = mesh.At(x, -0.28f, z).Scale(size);
            floe.Cylinder(0.85f, 0.78f, 0.46f, 9, Shallow.Mix(Foam, 0.55f), Foam, 0.06f);
            var peak = floe.At(MathF.Sign(x) * 0.2f, 0.4f, 0.3f, seed * 50);
            peak.Rock(0.5f, 0.85f, 0.42f, Shallow.Mix(Foam, 0.6f), seed + 9);
            peak.At(-0.35f, 0, -0.1f).Rock(0.3f, 0.42f, 0.28f, Foam.Times(0.97f), seed + 20);
        }
        foreach (var (i, side, z) in SeaBed.Zigzag(14))
            mesh.At(side * mesh.Random(3.5f, 4.3f), -0.12f, z, i * 64).Cylinder(mesh.Random(0.14f, 0.32f), 0.14f, 0.2f, 7, Shallow.Mix(Foam, 0.6f), Foam, 0.02f);
        foreach (var (i, x, z) in SeaBed.Scatter(7)) mesh.Shallows(x, z, 2.4f, 1.3f, i * 35, Shallow.Mix(Foam, 0.5f), water.Sea);
    }

    static void AddLife(SceneObject sea)
    {
        foreach (var (x, z, size) in floes[..5])
            for (var i = 0; i < 2; i++)
            {
                var penguin = sea.AddPart("penguin", new(x - MathF.Sign(x) * (0.52f - 0.24f * i) * size, 0.46f * size - 0.28f, z - (0.1f + 0.3f * i) * size), Models.Mesh(AnimalMeshes.Penguin));
                penguin.LocalEuler = new(0, 180 + MathF.Sign(x) * (20 + 25 * i), 0);
                penguin.AddShadow(0.13f, 0.13f);
                var waddle = penguin.Add<Rocking>();
                (waddle.Roll, waddle.Pitch, waddle.Rise) = (9, 2, 0.012f);
            }
        sea.AddShoal(new(0.8f, 0, 3.4f), 10030, 7, 0.44f, 27);
        sea.AddShoal(new(-0.9f, 0, -3.6f), 10036, 7, 0.44f, -31);
    }
}
