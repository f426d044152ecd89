using Content.World.Village;
using static Content.World.Kit.Palette;

namespace Content.World.Seas;

/// <summary>
/// What stands at the edges of each sea, around the point that the camera looks at. Later seas look different, but all
/// leave the same room for boats.
/// </summary>
static class SeaArt
{
    /// <summary>A pavilion on a rock, a bamboo raft, fish cages.</summary>
    public static void HomeBay(MeshBuilder mesh)
    {
        var island = mesh.At(-4.4f, -0.25f, 7.2f);
        island.Rock(1.25f, 0.85f, 1, Stone, 21);
        island.At(0.95f, 0, -0.35f).Rock(0.5f, 0.5f, 0.45f, Stone.Times(0.95f), 8);
        island.At(-0.1f, 0.72f, 0.1f).PineTree(0.75f, 5);
        island.At(-0.75f, 0.5f, -0.5f).Tuft(1.4f, 2);
        Pavilion(island.At(0.42f, 0.62f, -0.25f));

        var rocks = mesh.At(4.3f, -0.25f, 5.4f);
        rocks.Rock(0.75f, 0.7f, 0.65f, Stone, 31);
        rocks.At(-0.62f, 0, 0.45f).Rock(0.34f, 0.36f, 0.32f, Stone, 6);
        rocks.At(0.1f, 0.5f, 0).BananaTree(0.6f, 4);

        BambooRaft(mesh.At(4.05f, 0, -7.6f, -12));
        LowRocks(mesh.At(-4.1f, -0.2f, -6.6f), Stone);
        mesh.At(-4.05f, 0, 1.9f).FishCage(0.5f, Cloth);
        mesh.At(4, 0, -1.6f).FishCage(0.42f, Cloth);
        Reef(mesh, Turquoise.Mix(Stone, 0.5f), 1, Pink.Mix(Red, 0.2f), Orange, Gold);
    }

    /// <summary>Corals everywhere, just under the surface, and a bank of white sand.</summary>
    public static void CoralGarden(MeshBuilder mesh)
    {
        var bank = mesh.At(-4.35f, -0.16f, 6.6f);
        bank.Ball(1.7f, 0.34f, 1.3f, 18, 8, Sand, WetSand);
        bank.At(0.2f, 0.3f, 0.1f).BananaTree(0.85f, 3);
        bank.At(0.7f, 0.27f, -0.45f).Rock(0.22f, 0.2f, 0.2f, Pink.Mix(Sand, 0.4f), 4);
        bank.At(0.55f, 0.3f, 0.5f).Tuft(1.3f, 5);
        CoralRock(mesh.At(4.05f, -0.3f, 4.3f), 1, Pink, Orange);
        CoralRock(mesh.At(-4, -0.3f, -1.2f), 0.8f, Orange, Red);
        CoralRock(mesh.At(4.05f, -0.3f, -4.4f), 1.1f, Red.Mix(Pink, 0.4f), Gold);
        CoralRock(mesh.At(-3.9f, -0.3f, -7.6f), 0.9f, Pink, Red);
        Reef(mesh, Pink.Mix(Stone, 0.5f), 2, Pink, Orange, Red.Mix(Pink, 0.3f));
        Reef(mesh.At(0.7f, 0, 0.9f), Orange.Mix(Sand, 0.5f), 1.7f, Red, Pink, Gold);
    }

    /// <summary>Trees on stilts of roots, with herons and lotus between them.</summary>
    public static void Mangroves(MeshBuilder mesh)
    {
        Mangrove(mesh.At(-4.05f, 0, 7), 1.15f, 1);
        Mangrove(mesh.At(-4.25f, 0, 4.9f), 0.8f, 2);
        Mangrove(mesh.At(4.1f, 0, 6), 1, 3);
        Mangrove(mesh.At(4.05f, 0, -0.6f), 0.95f, 4);
        Mangrove(mesh.At(-4.05f, 0, -3.2f), 1, 5);
        Mangrove(mesh.At(4.05f, 0, -7.2f), 1.1f, 6);
        Heron(mesh.At(-3.75f, 0, 2.9f, 130));
        Heron(mesh.At(3.7f, 0, 3.6f, 230));
        Heron(mesh.At(-3.7f, 0, -7.9f, 100));
        for (var i = 0; i < 26; i++)
        {
            var side = i % 2 == 0 ? -1 : 1;
            var place = mesh.At(side * mesh.Random(3.45f, 4.3f), 0.015f, i * 0.74f - 9.4f, i * 70);
            place.Disc(mesh.Random(0.13f, 0.2f), 0, 9, i % 3 == 0 ? Leaf.Mix(Lime, 0.5f) : Leaf);
            if (i % 5 == 0) LotusBlossom(place);
        }
        Reef(mesh, Leaf.Mix(DarkStone, 0.5f), 1.4f, Leaf, Lime.Mix(Leaf, 0.5f), Pine);
    }

    /// <summary>Far out: whale backs and a red beacon on its rock.</summary>
    public static void OpenBlue(MeshBuilder mesh)
    {
        var rock = mesh.At(4.1f, -0.3f, 5.6f);
        rock.Rock(1, 0.7f, 0.85f, DarkStone.Mix(Stone, 0.35f), 8);
        rock.At(0, 0.5f, 0).Lathe(12, [(0.27f, 0), (0.24f, 0.35f), (0.21f, 0.7f), (0.18f, 1.05f)], Red, Foam, Red);
        rock.At(0, 1.55f, 0).Lathe(12, [(0.27f, 0), (0.27f, 0.06f), (0.16f, 0.07f)], DarkTile);
        rock.At(0, 1.61f, 0).Glow(160).Cylinder(0.13f, 0.13f, 0.2f, 10, Gold);
        rock.At(0, 1.81f, 0).Cone(0.22f, 0.2f, 12, Red);
        LowRocks(mesh.At(-3.95f, -0.25f, -7.4f), DarkStone.Mix(Stone, 0.3f));
        WhaleBack(mesh.At(-4, -0.3f, 3.1f, 14), 1.2f);
        WhaleBack(mesh.At(4, -0.3f, -3.4f, -12), 1.1f);
        WhaleBack(mesh.At(-3.85f, -0.3f, -0.6f, 10), 0.75f);
    }

    /// <summary>Black rocks with lanterns that somebody still lights.</summary>
    public static void EveningSea(MeshBuilder mesh)
    {
        var dark = Ink.Mix(DarkStone, 0.35f);
        var places = ((float X, float Z, float Size)[])[(-4.2f, 7, 1.2f), (4.1f, 4.7f, 1), (-4, 0.6f, 0.8f), (3.95f, -2.4f, 0.75f), (-4.05f, -6.3f, 1), (4.1f, -7.7f, 1.1f)];
        for (var i = 0; i < places.Length; i++)
        {
            var (x, z, size) = places[i];
            var rock = mesh.At(x, -0.3f, z).Scale(size);
            rock.Rock(0.85f, 0.95f, 0.7f, dark, 40 + i);
            rock.At(-0.5f * MathF.Sign(x), 0, 0.35f).Rock(0.4f, 0.45f, 0.35f, dark.Times(1.1f), 50 + i);
            var pole = rock.At(-0.2f * MathF.Sign(x), 0.75f, -0.2f, x > 0 ? 180 : 0);
            pole.Post(0.035f, 0.75f, DarkRed);
            pole.Bar(new(0, 0.7f, 0), new(0.25f, 0.74f, 0), 0.02f, 5, DarkRed);
            pole.At(0.24f, 0.73f, 0).Lantern(1.3f);
        }
        Reef(mesh, dark, 1.4f, DarkRed.Mix(Ink, 0.4f), Red.Mix(Ink, 0.3f), Orange.Mix(Ink, 0.3f));
    }

    /// <summary>Where the chart ends: floes of ice.</summary>
    public static void EdgeOfTheChart(MeshBuilder mesh)
    {
        var floes = ((float X, float Z, float Size)[])[(-4.4f, 6.6f, 1.35f), (4.15f, 5.2f, 1.1f), (-4, -0.3f, 0.85f), (4.1f, -2.6f, 1), (-4.2f, -6.4f, 1.2f), (4, -7.7f, 0.9f)];
        for (var seed = 1; seed <= floes.Length; seed++)
        {
            var (x, z, size) = floes[seed - 1];
            var floe = mesh.At(x, -0.28f, z, seed * 50).Scale(size);
            floe.Rock(1, 0.42f, 0.85f, Foam, seed);
            floe.At(0.2f, 0.2f, 0.1f).Rock(0.5f, 0.62f, 0.42f, Shallow.Mix(Foam, 0.65f), seed + 9);
            floe.At(-0.35f, 0.2f, -0.2f).Rock(0.3f, 0.32f, 0.28f, Foam.Times(0.97f), seed + 20);
        }
        for (var i = 0; i < 14; i++)
        {
            var side = i % 2 == 0 ? -1 : 1;
            mesh.At(side * mesh.Random(3.45f, 4.4f), -0.05f, i * 1.36f - 9.3f, i * 64).Rock(mesh.Random(0.16f, 0.32f), 0.14f, mesh.Random(0.14f, 0.28f), Foam, i + 60);
        }
    }

    // ---- parts ----

    static void Pavilion(MeshBuilder mesh)
    {
        foreach (var (x, z) in Corners) mesh.At(x * 0.2f, 0, z * 0.2f).Post(0.03f, 0.42f, Red);
        mesh.Block(0.5f, 0.05f, 0.5f, 0.015f, Stone);
        mesh.At(0, 0.42f, 0).TileRoof(0.42f, 0.42f, 0.26f, 0.12f, Turquoise.Mix(DarkTile, 0.35f), Gold, 0.07f, 5);
    }

    static void BambooRaft(MeshBuilder mesh)
    {
        for (var i = 0; i < 9; i++)
            mesh.At((i - 4) * 0.17f, 0.02f, 0).TurnX(90).At(0, -0.85f, 0)
                .Cylinder(0.075f, 0.075f, 1.7f, 7, (i % 2 == 0 ? Straw : Lime.Mix(Straw, 0.6f)).Times(mesh.Random(0.92f, 1.05f)), DarkStraw);
        var hut = mesh.At(0, 0.1f, 0.2f);
        hut.House(0.9f, 0.55f, 0.7f, Straw.Mix(Wood, 0.3f), DarkWood, hasDoor: false);
        hut.At(0, 0.53f, 0).StrawRoof(0.9f, 0.7f, 0.42f, 0.15f);
        mesh.At(-0.55f, 0.1f, -0.55f).Basket(0.14f, 0.15f, DarkStraw, Orange);
        mesh.At(0.5f, 0.1f, -0.6f).Post(0.025f, 0.75f, Red);
        mesh.At(0.5f, 0.84f, -0.6f).Lantern(0.8f);
    }

    static void LowRocks(MeshBuilder mesh, Colour colour)
    {
        mesh.Rock(0.55f, 0.5f, 0.5f, colour, 13);
        mesh.At(0.6f, -0.1f, 0.3f).Rock(0.3f, 0.3f, 0.3f, colour, 17);
        mesh.At(0.05f, 0.38f, 0).Tuft(1.6f, 8);
    }

    /// <summary>Stones and corals on the bottom, also where boats sail.</summary>
    static void Reef(MeshBuilder mesh, Colour stone, float coralSize, params Colour[] corals)
    {
        for (var i = 0; i < 22; i++)
        {
            var place = mesh.At(i * 3.17f % 8.4f - 4.2f, -0.55f, i * 5.39f % 18 - 9, i * 50);
            if (i % 4 == 0) place.Rock(0.5f, 0.36f, 0.42f, stone, i + 3);
            else
            {
                var coral = place.Scale(coralSize);
                coral.Coral(i, corals[i % corals.Length]);
                coral.At(0.2f, 0, 0.1f).Coral(i + 1, corals[0]);
            }
        }
    }

    static void CoralRock(MeshBuilder mesh, float size, Colour first, Colour second)
    {
        mesh.Rock(0.75f * size, 0.55f * size, 0.65f * size, Stone.Mix(first, 0.3f), 12);
        for (var i = 0; i < 7; i++)
        {
            var angle = i * 0.9f;
            mesh.At(MathF.Cos(angle) * 0.55f * size, 0.3f * size, MathF.Sin(angle) * 0.48f * size).Scale(1.5f * size).Coral(i, i % 2 == 0 ? first : second);
        }
        mesh.At(0, 0.5f * size, 0).Scale(2 * size).Coral(3, second);
    }

    static void Mangrove(MeshBuilder mesh, float size, int seed)
    {
        var tree = mesh.Scale(size).TurnY(seed * 77);
        for (var i = 0; i < 7; i++)
        {
            var angle = i * MathF.Tau / 7;
            float x = MathF.Cos(angle), z = MathF.Sin(angle);
            tree.Tube([new(x * 0.6f, -0.5f, z * 0.6f), new(x * 0.48f, 0.1f, z * 0.48f), new(x * 0.2f, 0.48f, z * 0.2f), new(0, 0.62f, 0)], 0.05f, 5, DarkWood.Mix(Earth, 0.3f), 0.07f);
        }
        tree.At(0, 0.55f, 0).Scale(0.85f).RoundTree(1, Leaf.Mix(Pine, 0.35f));
    }

    static void Heron(MeshBuilder mesh)
    {
        foreach (var side in Sides) mesh.Bar(new(side * 0.035f, -0.3f, 0), new(side * 0.03f, 0.32f, 0), 0.01f, 4, Orange);
        mesh.At(0, 0.4f, 0).TurnX(-16).Ball(0.08f, 0.09f, 0.17f, 8, 6, Foam);
        mesh.Tube([new(0, 0.43f, 0.13f), new(0, 0.56f, 0.19f), new(0, 0.66f, 0.13f), new(0, 0.74f, 0.17f)], 0.026f, 5, Foam, 0.02f);
        mesh.At(0, 0.76f, 0.19f).Ball(0.036f, 0.034f, 0.05f, 6, 5, Foam);
        mesh.Bar(new(0, 0.76f, 0.23f), new(0, 0.74f, 0.37f), 0.012f, 4, Gold);
        mesh.Sheet(new(-0.03f, 0.42f, -0.12f), new(0.03f, 0.42f, -0.12f), new(0.02f, 0.34f, -0.27f), new(-0.02f, 0.34f, -0.27f), DarkStone);
    }

    static void LotusBlossom(MeshBuilder mesh)
    {
        for (var i = 0; i < 7; i++) mesh.At(0, 0.05f, 0).TurnY(i * 51).TurnX(48).At(0, 0.07f, 0).Ball(0.035f, 0.085f, 0.016f, 6, 4, i % 2 == 0 ? Pink : Pink.Mix(Foam, 0.5f));
        mesh.At(0, 0.08f, 0).Ball(0.03f, 6, 4, Gold);
    }

    static void WhaleBack(MeshBuilder mesh, float size)
    {
        var whale = mesh.Scale(size);
        whale.Ball(0.5f, 0.48f, 1.15f, 14, 8, DarkTile.Mix(Cloth, 0.35f));
        whale.At(0, 0.44f, -0.55f).TurnX(-25).Extrude([new(-0.05f, 0), new(0.05f, 0), new(0.02f, 0.22f), new(-0.02f, 0.22f)], 0.2f, DarkTile);
        whale.At(0, 0.47f, 0.5f).Ball(0.07f, 0.03f, 0.07f, 7, 4, Ink);
    }
}
