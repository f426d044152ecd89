using Content.World.Animals;
using Content.World.Boats;
using static Content.World.Kit.Palette;

namespace Content.World.Giants;

/// <summary>
/// What each giant carries about, besides its body. Like a fish it is one unit long, with its nose at z 0.5 and its back
/// at half its height.
/// </summary>
static class GiantTraits
{
    /// <summary>Somebody rows across the tongue and has his lunch there.</summary>
    public static void HiccupWhale(MeshBuilder mesh)
    {
        mesh.At(0, -0.03f, 0.43f).Ball(0.16f, 0.07f, 0.075f, 14, 8, DarkRed);
        mesh.At(0, -0.055f, 0.47f).Ball(0.12f, 0.03f, 0.07f, 12, 6, Pink);
        var boat = mesh.At(0, -0.015f, 0.5f, 90).Scale(0.1f);
        BoatMesh.Build(boat, 1);
        boat.At(0, 0.35f, 0).Ball(0.16f, 0.25f, 0.14f, 8, 6, Red);
        boat.At(0, 0.72f, 0).Ball(0.17f, 8, 6, Skin);
        boat.At(0, 0.82f, 0).Cone(0.3f, 0.2f, 10, Straw);
        for (var i = 0; i < 16; i++)
        {
            var height = i / 15f;
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var spread = 0.015f + 0.11f * height * height;
            mesh.At(cosine * spread, 0.2f + 0.2f * height, 0.22f + sine * spread).Glow(70).Ball(0.018f + 0.022f * height, 7, 5, Foam);
        }
    }

    public static void DressedWhale(MeshBuilder mesh)
    {
        var tie = mesh.At(0, -0.095f, 0.455f).TurnX(-30).Scale(1.2f);
        foreach (var side in Sides) tie.At(side * 0.075f, 0, 0).TurnZ(side * 90).Lathe(10, [(0, -0.07f), (0.02f, -0.06f), (0.062f, 0.055f), (0, 0.065f)], Red);
        tie.Ball(0.03f, 8, 6, DarkRed);
    }

    /// <summary>An island with a palm, a hut and its washing.</summary>
    public static void IslandFish(MeshBuilder mesh)
    {
        var island = mesh.At(0, 0.215f, 0.08f);
        island.Ball(0.22f, 0.07f, 0.27f, 16, 8, Sand, WetSand);
        island.At(0, 0.055f, 0.02f).Ball(0.15f, 0.03f, 0.19f, 12, 6, Grass);
        island.At(-0.08f, 0.06f, -0.08f).Scale(0.2f).BananaTree(1, 3);
        var hut = island.At(0.055f, 0.065f, 0.05f, 160).Scale(0.11f);
        hut.House(1.35f, 0.8f, 1, Earth.Mix(Sand, 0.4f), DarkWood);
        hut.At(0, 0.78f, 0).StrawRoof(1.35f, 1, 0.66f, 0.24f);
        var line = island.At(-0.06f, 0.07f, 0.1f, 20);
        foreach (var side in Sides) line.At(side * 0.06f, 0, 0).Post(0.004f, 0.08f, Wood);
        line.Bar(new(-0.06f, 0.075f, 0), new(0.06f, 0.075f, 0), 0.002f, 4, Cream);
        for (var i = 0; i < 3; i++) line.Sheet(
            new(i * 0.035f - 0.05f, 0.075f, 0), new(i * 0.035f - 0.025f, 0.075f, 0), new(i * 0.035f - 0.025f, 0.04f, 0), new(i * 0.035f - 0.05f, 0.04f, 0),
            i == 0 ? Red : i == 1 ? Cream : Turquoise);
    }

    /// <summary>A lamp as large as a lighthouse's, with a rooster on the rod that takes it for the sun.</summary>
    public static void LampFish(MeshBuilder mesh)
    {
        mesh.Tube([new(0, 0.3f, 0.2f), new(0, 0.5f, 0.27f), new(0, 0.55f, 0.42f), new(0, 0.48f, 0.53f)], 0.02f, 7, DarkTile);
        var lamp = mesh.At(0, 0.4f, 0.55f);
        lamp.Glow(255).Ball(0.085f, 14, 10, Gold);
        lamp.At(0, 0.07f, 0).Cone(0.075f, 0.05f, 10, DarkTile);
        lamp.At(0, -0.095f, 0).Cylinder(0.04f, 0.05f, 0.02f, 10, DarkTile);
        Rooster(mesh.At(0, 0.56f, 0.36f).Scale(0.1f));
    }

    public static void AncientCarp(MeshBuilder mesh)
    {
        foreach (var side in Sides)
        {
            mesh.Tube(
                [new(side * 0.04f, -0.05f, 0.47f), new(side * 0.17f, -0.07f, 0.4f), new(side * 0.24f, -0.02f, 0.15f), new(side * 0.2f, 0.03f, -0.12f),
                    new(side * 0.25f, 0.05f, -0.34f)],
                0.011f, 5, Foam, 0.004f);
            mesh.Tube([new(side * 0.05f, -0.03f, 0.48f), new(side * 0.14f, 0.02f, 0.46f), new(side * 0.2f, 0.06f, 0.33f)], 0.009f, 5, Foam, 0.003f);
        }
        for (var i = 0; i < 11; i++) mesh.At(0.05f * MathF.Sin(i * 2.2f), 0.175f - 0.002f * i, 0.2f - i * 0.035f).Ball(0.035f, 0.02f, 0.035f, 7, 4, i % 3 == 0 ? Lime : Leaf);
        for (var i = 0; i < 3; i++)
        {
            var ribbon = mesh.At(0, 0.22f, 0.06f - i * 0.07f).Sway(60);
            ribbon.Ball(0.016f, 6, 4, DarkRed);
            foreach (var side in Sides) ribbon.Sheet(default, new(side * 0.02f, 0.01f, 0), new(side * 0.11f, -0.05f, -0.04f), new(side * 0.08f, -0.07f, -0.04f), Red);
        }
    }

    /// <summary>A gull in a night cap sleeps on it, and its own eyes are half closed.</summary>
    public static void NapKing(MeshBuilder mesh)
    {
        var gull = mesh.At(0, 0.42f, 0.12f, 25).Scale(0.6f);
        AnimalMeshes.Gull(gull);
        gull.At(0, 0.06f, 0.13f).TurnX(-25).Lathe(9, [(0.045f, 0), (0.04f, 0.03f), (0.018f, 0.08f), (0, 0.12f)], Cloth, Foam, Cloth);
        gull.At(0, 0.16f, 0.07f).Ball(0.018f, 6, 4, Foam);
        foreach (var side in Sides) mesh.At(side * 0.105f, 0.112f, 0.39f, side * 70).TurnX(-15).Ball(0.042f, 0.026f, 0.03f, 9, 5, Pink.Mix(Tile, 0.4f));
    }

    /// <summary>An old hook, bent straight, still sits in its lip.</summary>
    public static void LongWait(MeshBuilder mesh)
    {
        mesh.Tube([new(0.05f, -0.04f, 0.46f), new(0.085f, -0.06f, 0.53f), new(0.1f, 0.02f, 0.57f), new(0.105f, 0.12f, 0.57f)], 0.011f, 6, DarkStone);
        mesh.Tube([new(0.105f, 0.12f, 0.57f), new(0.16f, 0.18f, 0.5f), new(0.2f, 0.1f, 0.38f), new(0.26f, 0.07f, 0.26f)], 0.004f, 4, Red);
        mesh.Tube([new(-0.04f, -0.05f, 0.47f), new(-0.13f, -0.08f, 0.45f), new(-0.2f, -0.05f, 0.36f)], 0.008f, 5, Foam, 0.003f);
        for (var i = 0; i < 3; i++) mesh.At(0.1f - i * 0.025f, 0.17f + i * 0.012f, 0.17f - i * 0.05f, 30).Block(0.006f, 0.006f, 0.09f, 0.002f, Pink.Mix(Cream, 0.4f));
    }

    /// <summary>Clouds hang about its back, and along its sides burn the lights of a village.</summary>
    public static void Kun(MeshBuilder mesh)
    {
        for (var i = 0; i < 9; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 9);
            mesh.At(cosine * 0.17f, 0.24f + 0.02f * (i % 3), sine * 0.15f - 0.02f).Glow(50).Ball(0.055f + 0.012f * (i % 2), 0.036f, 0.05f, 9, 6, Foam);
        }
        foreach (var side in Sides)
        {
            for (var i = 0; i < 9; i++) mesh.At(side * (0.235f - 0.012f * i), 0.05f + 0.018f * (i % 2), 0.3f - i * 0.065f).Glow(230).Ball(0.011f, 6, 4, Gold);
            mesh.At(side * 0.2f, 0.03f, 0.16f).TurnZ(side * 14).Surface(8, 3,
                (u, v) => new(side * u * 0.3f, 0.08f * MathF.Sin(u * 2.6f), (v - 0.5f) * (0.2f + 0.16f * u - 0.26f * u * u) - u * u * 0.22f),
                (u, _) => (int)(u * 8) % 2 == 0 ? Deep : Deep.Mix(Cloth, 0.5f), Vector3.UnitY, bothSides: true);
        }
    }

    static void Rooster(MeshBuilder mesh)
    {
        mesh.At(0, 0.4f, 0).Ball(0.34f, 0.34f, 0.46f, 9, 7, Foam);
        mesh.At(0, 0.85f, 0.32f).Ball(0.2f, 8, 6, Foam);
        for (var i = 0; i < 3; i++) mesh.At(0, 1.05f, 0.42f - i * 0.12f).Ball(0.07f, 0.11f, 0.08f, 6, 4, Red);
        mesh.At(0, 0.83f, 0.5f).TurnX(90).Cone(0.07f, 0.17f, 5, Gold);
        for (var i = 0; i < 4; i++) mesh.At(0, 0.55f, -0.35f).TurnX(-50 + i * 22).Ball(0.06f, 0.4f, 0.09f, 6, 5, i % 2 == 0 ? Cloth : Red);
    }
}
