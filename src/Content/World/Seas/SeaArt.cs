using Content.World.Kit;
using Content.World.Village;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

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
        var island = mesh.At(-4.4f, -.25f, 7.2f);
        island.Rock(1.25f, .85f, 1, Stone, 21);
        island.At(.95f, 0, -.35f).Rock(.5f, .5f, .45f, Stone.Times(.95f), 8);
        island.At(-.1f, .72f, .1f).PineTree(.75f, 5);
        island.At(-.75f, .5f, -.5f).Tuft(1.4f, 2);
        Pavilion(island.At(.42f, .62f, -.25f));

        var rocks = mesh.At(4.3f, -.25f, 5.4f);
        rocks.Rock(.75f, .7f, .65f, Stone, 31);
        rocks.At(-.62f, 0, .45f).Rock(.34f, .36f, .32f, Stone, 6);
        rocks.At(.1f, .5f, 0).BananaTree(.6f, 4);

        BambooRaft(mesh.At(4.05f, 0, -7.6f, -12));
        LowRocks(mesh.At(-4.1f, -.2f, -6.6f), Stone);
        mesh.At(-4.05f, 0, 1.9f).FishCage(.5f, Cloth);
        mesh.At(4, 0, -1.6f).FishCage(.42f, Cloth);
        Reef(mesh, Turquoise.Mix(Stone, .5f), 1, Pink.Mix(Red, .2f), Orange, Gold);
    }

    /// <summary>Corals everywhere, just under the surface, and a bank of white sand.</summary>
    public static void CoralGarden(MeshBuilder mesh)
    {
        var bank = mesh.At(-4.35f, -.16f, 6.6f);
        bank.Ball(1.7f, .34f, 1.3f, 18, 8, Sand, WetSand);
        bank.At(.2f, .3f, .1f).BananaTree(.85f, 3);
        bank.At(.7f, .27f, -.45f).Rock(.22f, .2f, .2f, Pink.Mix(Sand, .4f), 4);
        bank.At(.55f, .3f, .5f).Tuft(1.3f, 5);
        CoralRock(mesh.At(4.05f, -.3f, 4.3f), 1, Pink, Orange);
        CoralRock(mesh.At(-4, -.3f, -1.2f), .8f, Orange, Red);
        CoralRock(mesh.At(4.05f, -.3f, -4.4f), 1.1f, Red.Mix(Pink, .4f), Gold);
        CoralRock(mesh.At(-3.9f, -.3f, -7.6f), .9f, Pink, Red);
        Reef(mesh, Pink.Mix(Stone, .5f), 2, Pink, Orange, Red.Mix(Pink, .3f));
        Reef(mesh.At(.7f, 0, .9f), Orange.Mix(Sand, .5f), 1.7f, Red, Pink, Gold);
    }

    /// <summary>Trees on stilts of roots, with herons and lotus between them.</summary>
    public static void Mangroves(MeshBuilder mesh)
    {
        Mangrove(mesh.At(-4.05f, 0, 7), 1.15f, 1);
        Mangrove(mesh.At(-4.25f, 0, 4.9f), .8f, 2);
        Mangrove(mesh.At(4.1f, 0, 6), 1, 3);
        Mangrove(mesh.At(4.05f, 0, -.6f), .95f, 4);
        Mangrove(mesh.At(-4.05f, 0, -3.2f), 1, 5);
        Mangrove(mesh.At(4.05f, 0, -7.2f), 1.1f, 6);
        Heron(mesh.At(-3.75f, 0, 2.9f, 130));
        Heron(mesh.At(3.7f, 0, 3.6f, 230));
        Heron(mesh.At(-3.7f, 0, -7.9f, 100));
        for (var i = 0; i < 26; i++)
        {
            var side = i % 2 == 0 ? -1 : 1;
            var place = mesh.At(side * mesh.Random(3.45f, 4.3f), .015f, i * .74f - 9.4f, i * 70);
            place.Disc(mesh.Random(.13f, .2f), 0, 9, i % 3 == 0 ? Leaf.Mix(Lime, .5f) : Leaf);
            if (i % 5 == 0) LotusBlossom(place);
        }
        Reef(mesh, Leaf.Mix(DarkStone, .5f), 1.4f, Leaf, Lime.Mix(Leaf, .5f), Pine);
    }

    /// <summary>Far out: whale backs and a red beacon on its rock.</summary>
    public static void OpenBlue(MeshBuilder mesh)
    {
        var rock = mesh.At(4.1f, -.3f, 5.6f);
        rock.Rock(1, .7f, .85f, DarkStone.Mix(Stone, .35f), 8);
        rock.At(0, .5f, 0).Lathe(12, [(.27f, 0), (.24f, .35f), (.21f, .7f), (.18f, 1.05f)], Red, Foam, Red);
        rock.At(0, 1.55f, 0).Lathe(12, [(.27f, 0), (.27f, .06f), (.16f, .07f)], DarkTile);
        rock.At(0, 1.61f, 0).Glow(160).Cylinder(.13f, .13f, .2f, 10, Gold);
        rock.At(0, 1.81f, 0).Cone(.22f, .2f, 12, Red);
        LowRocks(mesh.At(-3.95f, -.25f, -7.4f), DarkStone.Mix(Stone, .3f));
        WhaleBack(mesh.At(-4, -.3f, 3.1f, 14), 1.2f);
        WhaleBack(mesh.At(4, -.3f, -3.4f, -12), 1.1f);
        WhaleBack(mesh.At(-3.85f, -.3f, -.6f, 10), .75f);
    }

    /// <summary>Black rocks with lanterns that somebody still lights.</summary>
    public static void EveningSea(MeshBuilder mesh)
    {
        var dark = Ink.Mix(DarkStone, .35f);
        var places = ((float X, float Z, float Size)[])[(-4.2f, 7, 1.2f), (4.1f, 4.7f, 1), (-4, .6f, .8f), (3.95f, -2.4f, .75f), (-4.05f, -6.3f, 1), (4.1f, -7.7f, 1.1f)];
        for (var i = 0; i < places.Length; i++)
        {
            var (x, z, size) = places[i];
            var rock = mesh.At(x, -.3f, z).Scale(size);
            rock.Rock(.85f, .95f, .7f, dark, 40 + i);
            rock.At(-.5f * MathF.Sign(x), 0, .35f).Rock(.4f, .45f, .35f, dark.Times(1.1f), 50 + i);
            var pole = rock.At(-.2f * MathF.Sign(x), .75f, -.2f, x > 0 ? 180 : 0);
            pole.Post(.035f, .75f, DarkRed);
            pole.Bar(new(0, .7f, 0), new(.25f, .74f, 0), .02f, 5, DarkRed);
            pole.At(.24f, .73f, 0).Lantern(1.3f);
        }
        Reef(mesh, dark, 1.4f, DarkRed.Mix(Ink, .4f), Red.Mix(Ink, .3f), Orange.Mix(Ink, .3f));
    }

    /// <summary>Where the chart ends: floes of ice.</summary>
    public static void EdgeOfTheChart(MeshBuilder mesh)
    {
        foreach (var (x, z, size, seed) in ((float, float, float, int)[])[(-4.4f, 6.6f, 1.35f, 1), (4.15f, 5.2f, 1.1f, 2), (-4, -.3f, .85f, 3), (4.1f, -2.6f, 1, 4), (-4.2f, -6.4f, 1.2f, 5), (4, -7.7f, .9f, 6)])
        {
            var floe = mesh.At(x, -.28f, z, seed * 50).Scale(size);
            floe.Rock(1, .42f, .85f, Foam, seed);
            floe.At(.2f, .2f, .1f).Rock(.5f, .62f, .42f, Shallow.Mix(Foam, .65f), seed + 9);
            floe.At(-.35f, .2f, -.2f).Rock(.3f, .32f, .28f, Foam.Times(.97f), seed + 20);
        }
        for (var i = 0; i < 14; i++)
        {
            var side = i % 2 == 0 ? -1 : 1;
            mesh.At(side * mesh.Random(3.45f, 4.4f), -.05f, i * 1.36f - 9.3f, i * 64).Rock(mesh.Random(.16f, .32f), .14f, mesh.Random(.14f, .28f), Foam, i + 60);
        }
    }

    // ---- parts ----

    static void Pavilion(MeshBuilder mesh)
    {
        foreach (var (x, z) in Corners) mesh.At(x * .2f, 0, z * .2f).Post(.03f, .42f, Red);
        mesh.Block(.5f, .05f, .5f, .015f, Stone);
        mesh.At(0, .42f, 0).TileRoof(.42f, .42f, .26f, .12f, Turquoise.Mix(DarkTile, .35f), Gold, .07f, 5);
    }

    static void BambooRaft(MeshBuilder mesh)
    {
        for (var i = 0; i < 9; i++)
            mesh.At((i - 4) * .17f, .02f, 0).TurnX(90).At(0, -.85f, 0)
                .Cylinder(.075f, .075f, 1.7f, 7, (i % 2 == 0 ? Straw : Lime.Mix(Straw, .6f)).Times(mesh.Random(.92f, 1.05f)), DarkStraw);
        var hut = mesh.At(0, .1f, .2f);
        hut.House(.9f, .55f, .7f, Straw.Mix(Wood, .3f), DarkWood, hasDoor: false);
        hut.At(0, .53f, 0).StrawRoof(.9f, .7f, .42f, .15f);
        mesh.At(-.55f, .1f, -.55f).Basket(.14f, .15f, DarkStraw, Orange);
        mesh.At(.5f, .1f, -.6f).Post(.025f, .75f, Red);
        mesh.At(.5f, .84f, -.6f).Lantern(.8f);
    }

    static void LowRocks(MeshBuilder mesh, Colour colour)
    {
        mesh.Rock(.55f, .5f, .5f, colour, 13);
        mesh.At(.6f, -.1f, .3f).Rock(.3f, .3f, .3f, colour, 17);
        mesh.At(.05f, .38f, 0).Tuft(1.6f, 8);
    }

    /// <summary>Stones and corals on the bottom, also where boats sail.</summary>
    static void Reef(MeshBuilder mesh, Colour stone, float coralSize, params Colour[] corals)
    {
        for (var i = 0; i < 22; i++)
        {
            var place = mesh.At(i * 3.17f % 8.4f - 4.2f, -.55f, i * 5.39f % 18 - 9, i * 50);
            if (i % 4 == 0) place.Rock(.5f, .36f, .42f, stone, i + 3);
            else
            {
                var coral = place.Scale(coralSize);
                coral.Coral(i, corals[i % corals.Length]);
                coral.At(.2f, 0, .1f).Coral(i + 1, corals[0]);
            }
        }
    }

    static void CoralRock(MeshBuilder mesh, float size, Colour first, Colour second)
    {
        mesh.Rock(.75f * size, .55f * size, .65f * size, Stone.Mix(first, .3f), 12);
        for (var i = 0; i < 7; i++)
        {
            var angle = i * .9f;
            mesh.At(MathF.Cos(angle) * .55f * size, .3f * size, MathF.Sin(angle) * .48f * size).Scale(1.5f * size).Coral(i, i % 2 == 0 ? first : second);
        }
        mesh.At(0, .5f * size, 0).Scale(2 * size).Coral(3, second);
    }

    static void Mangrove(MeshBuilder mesh, float size, int seed)
    {
        var tree = mesh.Scale(size).TurnY(seed * 77);
        for (var i = 0; i < 7; i++)
        {
            var angle = i * MathF.Tau / 7;
            float x = MathF.Cos(angle), z = MathF.Sin(angle);
            tree.Tube([new(x * .6f, -.5f, z * .6f), new(x * .48f, .1f, z * .48f), new(x * .2f, .48f, z * .2f), new(0, .62f, 0)], .05f, 5, DarkWood.Mix(Earth, .3f), .07f);
        }
        tree.At(0, .55f, 0).Scale(.85f).RoundTree(1, Leaf.Mix(Pine, .35f));
    }

    static void Heron(MeshBuilder mesh)
    {
        foreach (var side in Sides) mesh.Bar(new(side * .035f, -.3f, 0), new(side * .03f, .32f, 0), .01f, 4, Orange);
        mesh.At(0, .4f, 0).TurnX(-16).Ball(.08f, .09f, .17f, 8, 6, Foam);
        mesh.Tube([new(0, .43f, .13f), new(0, .56f, .19f), new(0, .66f, .13f), new(0, .74f, .17f)], .026f, 5, Foam, .02f);
        mesh.At(0, .76f, .19f).Ball(.036f, .034f, .05f, 6, 5, Foam);
        mesh.Bar(new(0, .76f, .23f), new(0, .74f, .37f), .012f, 4, Gold);
        mesh.Sheet(new(-.03f, .42f, -.12f), new(.03f, .42f, -.12f), new(.02f, .34f, -.27f), new(-.02f, .34f, -.27f), DarkStone);
    }

    static void LotusBlossom(MeshBuilder mesh)
    {
        for (var i = 0; i < 7; i++) mesh.At(0, .05f, 0).TurnY(i * 51).TurnX(48).At(0, .07f, 0).Ball(.035f, .085f, .016f, 6, 4, i % 2 == 0 ? Pink : Pink.Mix(Foam, .5f));
        mesh.At(0, .08f, 0).Ball(.03f, 6, 4, Gold);
    }

    static void WhaleBack(MeshBuilder mesh, float size)
    {
        var whale = mesh.Scale(size);
        whale.Ball(.5f, .48f, 1.15f, 14, 8, DarkTile.Mix(Cloth, .35f));
        whale.At(0, .44f, -.55f).TurnX(-25).Extrude([new(-.05f, 0), new(.05f, 0), new(.02f, .22f), new(-.02f, .22f)], .2f, DarkTile);
        whale.At(0, .47f, .5f).Ball(.07f, .03f, .07f, 7, 4, Ink);
    }
}
