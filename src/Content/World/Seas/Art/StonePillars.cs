using Content.World.Life;
using static Content.World.Kit.Palette;

namespace Content.World.Seas.Art;

/// <summary>Tall green pillars of stone that rise from water like jade, as on old scrolls.</summary>
static class StonePillars
{
    static readonly WaterColours water = SeaTheme.Colours(0x86DCC0, 0x2F8F9E);

    public static readonly SeaTheme Theme = new(Build, water, AddLife);

    static void Build(MeshBuilder mesh)
    {
        var pillars = ((float X, float Z, float Height)[])[(-4.2f, 5.4f, 2.3f), (4.25f, 3.4f, 2.7f), (-4.25f, 0.2f, 1.7f), (4.2f, -1.6f, 1.5f), (-4.2f, -5, 2.2f), (4.25f, -6.9f, 2)];
        for (var i = 0; i < pillars.Length; i++) Pillar(mesh.At(pillars[i].X, -0.4f, pillars[i].Z), pillars[i].Height, i);
        for (var i = 0; i < 7; i++)
        {
            float side = i % 2 == 0 ? 1 : -1, z = 7 - i * 2.3f;
            mesh.Shallows(side * 1.8f, z, 2.5f, 1.4f, i * 35, Sand.Mix(Lime, 0.2f), water.Sea);
            mesh.Reef(side * 2.3f, z, 1.2f, i * 3, Stone, Leaf, Lime, Pink);
            mesh.Weed(side * 0.9f, z - 0.4f, i * 4, Leaf);
        }
    }

    static void AddLife(SceneObject sea)
    {
        sea.AddShoal(new(0.8f, 0, 4.4f), 10015, 7, 0.44f, 27);
        sea.AddShoal(new(-0.9f, 0, -2.6f), 10028, 7, 0.44f, -31);
    }

    static void Pillar(MeshBuilder mesh, float height, int seed)
    {
        var inward = -MathF.Sign(seed % 2 - 0.5f) * -1;
        mesh.Rock(0.8f, height, 0.7f, Stone.Mix(Tile, 0.18f), seed + 70);
        mesh.At(inward * 0.3f, 0, -0.45f).Rock(0.42f, height * 0.62f, 0.36f, Stone, seed + 80);
        for (var i = 0; i < 5; i++) mesh.At(inward * (0.35f - i * 0.16f), height * (0.55f + 0.09f * i), -0.3f + i * 0.09f).Bush(0.9f, seed + i, Leaf.Mix(Grass, 0.3f));
        mesh.At(inward * 0.1f, height * 0.93f, 0).PineTree(0.55f, seed + 3);
    }
}
