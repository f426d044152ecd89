using Content.World.Life;
using static Content.World.Kit.Palette;

namespace Content.World.Seas.Art;

/// <summary>Pillars of stone with peach trees in blossom, as on old scrolls.</summary>
static class StonePillars
{
    static readonly WaterColours water = SeaTheme.Colours(0xA6E6DA, 0x5AA9C4);

    public static readonly SeaTheme Theme = new(Build, water, AddLife);

    static void Build(MeshBuilder mesh)
    {
        var pillars = ((float X, float Z, float Height)[])[(-3.8f, 5.2f, 1.9f), (3.8f, 3.6f, 2.2f), (-3.8f, 0.2f, 1.3f), (3.8f, -1.4f, 1.5f), (-3.8f, -4.8f, 1.8f), (3.8f, -6.6f, 1.6f)];
        for (var i = 0; i < pillars.Length; i++) Pillar(mesh.At(pillars[i].X, -0.3f, pillars[i].Z, pillars[i].X > 0 ? 0 : 180), pillars[i].Height, i);
        foreach (var (i, x, z) in SeaBed.Scatter(7))
        {
            mesh.Shallows(x, z, 2.5f, 1.4f, i * 35, Cream, water.Sea);
            mesh.Reef(x + 0.5f, z, 1.2f, i * 3, Stone, Pink, Foam, Orange.Mix(Pink, 0.5f));
        }
        for (var i = 0; i < 130; i++) Petal(mesh.At(PetalPlace(i)).TurnY(i * 77), 0.06f + i % 3 * 0.02f);
    }

    /// <summary>Most petals lie near the trees.</summary>
    static Vector3 PetalPlace(int i) => new((i % 2 == 0 ? 1 : -1) * (3.7f - 3.4f * MathF.Pow(i * 0.618f % 1, 2.2f)), 0.012f, i * 0.755f % 1 * 17 - 8);

    static void Petal(MeshBuilder mesh, float size) =>
        mesh.Glow(120).Quad(new(-size, 0, 0), new(0, 0, -size * 0.6f), new(size, 0, 0), new(0, 0, size * 0.6f), Pink.Mix(Foam, 0.25f), Vector3.UnitY);

    static void AddLife(SceneObject sea)
    {
        sea.AddShoal(new(0.8f, 0, 4.4f), 10015, 7, 0.44f, 27);
        sea.AddShoal(new(-0.9f, 0, -2.6f), 10024, 7, 0.44f, -31);
    }

    /// <summary>A slender pillar before a broad one, which stands at +x.</summary>
    static void Pillar(MeshBuilder mesh, float height, int seed)
    {
        var stone = Stone.Mix(Tile, 0.15f);
        mesh.At(0.75f, 0, 0.2f).Rock(0.7f, height * 1.5f, 0.6f, stone.Times(0.95f), seed + 70);
        mesh.Rock(0.38f, height * 0.75f, 0.36f, stone, seed + 80);
        mesh.At(0.02f, height * 0.4f, 0).Rock(0.32f, height * 0.6f, 0.3f, stone.Times(1.05f), seed + 90);
        mesh.At(0.1f, height * 0.3f, -0.3f).Bush(0.8f, seed, Leaf.Mix(Grass, 0.3f));
        mesh.At(-0.08f, height * 0.93f, 0, seed * 60).RoundTree(0.72f, Pink.Mix(Foam, 0.15f));
    }
}
