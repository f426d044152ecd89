using Content.World.Animals;
using Content.World.Boats;
using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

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
        mesh.At(0, -.03f, .43f).Ball(.16f, .07f, .075f, 14, 8, DarkRed);
        mesh.At(0, -.055f, .47f).Ball(.12f, .03f, .07f, 12, 6, Pink);
        var boat = mesh.At(0, -.015f, .5f, 90).Scale(.1f);
        BoatMesh.Build(boat, 1);
        boat.At(0, .35f, 0).Ball(.16f, .25f, .14f, 8, 6, Red);
        boat.At(0, .72f, 0).Ball(.17f, 8, 6, Skin);
        boat.At(0, .82f, 0).Cone(.3f, .2f, 10, Straw);
        for (var i = 0; i < 16; i++)
        {
            var height = i / 15f;
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var spread = .015f + .11f * height * height;
            mesh.At(cosine * spread, .2f + .2f * height, .22f + sine * spread).Glow(70).Ball(.018f + .022f * height, 7, 5, Foam);
        }
    }

    public static void DressedWhale(MeshBuilder mesh)
    {
        var tie = mesh.At(0, -.095f, .455f).TurnX(-30).Scale(1.2f);
        foreach (var side in Sides) tie.At(side * .075f, 0, 0).TurnZ(side * 90).Lathe(10, [(0, -.07f), (.02f, -.06f), (.062f, .055f), (0, .065f)], Red);
        tie.Ball(.03f, 8, 6, DarkRed);
    }

    /// <summary>An island with a palm, a hut and its washing.</summary>
    public static void IslandFish(MeshBuilder mesh)
    {
        var island = mesh.At(0, .215f, .08f);
        island.Ball(.22f, .07f, .27f, 16, 8, Sand, WetSand);
        island.At(0, .055f, .02f).Ball(.15f, .03f, .19f, 12, 6, Grass);
        island.At(-.08f, .06f, -.08f).Scale(.2f).BananaTree(1, 3);
        var hut = island.At(.055f, .065f, .05f, 160).Scale(.11f);
        hut.House(1.35f, .8f, 1, Earth.Mix(Sand, .4f), DarkWood);
        hut.At(0, .78f, 0).StrawRoof(1.35f, 1, .66f, .24f);
        var line = island.At(-.06f, .07f, .1f, 20);
        foreach (var side in Sides) line.At(side * .06f, 0, 0).Post(.004f, .08f, Wood);
        line.Bar(new(-.06f, .075f, 0), new(.06f, .075f, 0), .002f, 4, Cream);
        for (var i = 0; i < 3; i++) line.Sheet(new(i * .035f - .05f, .075f, 0), new(i * .035f - .025f, .075f, 0), new(i * .035f - .025f, .04f, 0), new(i * .035f - .05f, .04f, 0), i == 0 ? Red : i == 1 ? Cream : Turquoise);
    }

    /// <summary>A lamp as large as a lighthouse's, with a rooster on the rod that takes it for the sun.</summary>
    public static void LampFish(MeshBuilder mesh)
    {
        mesh.Tube([new(0, .3f, .2f), new(0, .5f, .27f), new(0, .55f, .42f), new(0, .48f, .53f)], .02f, 7, DarkTile);
        var lamp = mesh.At(0, .4f, .55f);
        lamp.Glow(255).Ball(.085f, 14, 10, Gold);
        lamp.At(0, .07f, 0).Cone(.075f, .05f, 10, DarkTile);
        lamp.At(0, -.095f, 0).Cylinder(.04f, .05f, .02f, 10, DarkTile);
        Rooster(mesh.At(0, .56f, .36f).Scale(.1f));
    }

    public static void AncientCarp(MeshBuilder mesh)
    {
        foreach (var side in Sides)
        {
            mesh.Tube([new(side * .04f, -.05f, .47f), new(side * .17f, -.07f, .4f), new(side * .24f, -.02f, .15f), new(side * .2f, .03f, -.12f), new(side * .25f, .05f, -.34f)], .011f, 5, Foam, .004f);
            mesh.Tube([new(side * .05f, -.03f, .48f), new(side * .14f, .02f, .46f), new(side * .2f, .06f, .33f)], .009f, 5, Foam, .003f);
        }
        for (var i = 0; i < 11; i++) mesh.At(.05f * MathF.Sin(i * 2.2f), .175f - .002f * i, .2f - i * .035f).Ball(.035f, .02f, .035f, 7, 4, i % 3 == 0 ? Lime : Leaf);
        for (var i = 0; i < 3; i++)
        {
            var ribbon = mesh.At(0, .22f, .06f - i * .07f).Sway(60);
            ribbon.Ball(.016f, 6, 4, DarkRed);
            foreach (var side in Sides) ribbon.Sheet(default, new(side * .02f, .01f, 0), new(side * .11f, -.05f, -.04f), new(side * .08f, -.07f, -.04f), Red);
        }
    }

    /// <summary>A gull in a night cap sleeps on it, and its own eyes are half closed.</summary>
    public static void NapKing(MeshBuilder mesh)
    {
        var gull = mesh.At(0, .42f, .12f, 25).Scale(.6f);
        AnimalMeshes.Gull(gull);
        gull.At(0, .06f, .13f).TurnX(-25).Lathe(9, [(.045f, 0), (.04f, .03f), (.018f, .08f), (0, .12f)], Cloth, Foam, Cloth);
        gull.At(0, .16f, .07f).Ball(.018f, 6, 4, Foam);
        foreach (var side in Sides) mesh.At(side * .105f, .112f, .39f, side * 70).TurnX(-15).Ball(.042f, .026f, .03f, 9, 5, Pink.Mix(Tile, .4f));
    }

    /// <summary>An old hook, bent straight, still sits in its lip.</summary>
    public static void LongWait(MeshBuilder mesh)
    {
        mesh.Tube([new(.05f, -.04f, .46f), new(.085f, -.06f, .53f), new(.1f, .02f, .57f), new(.105f, .12f, .57f)], .011f, 6, DarkStone);
        mesh.Tube([new(.105f, .12f, .57f), new(.16f, .18f, .5f), new(.2f, .1f, .38f), new(.26f, .07f, .26f)], .004f, 4, Red);
        mesh.Tube([new(-.04f, -.05f, .47f), new(-.13f, -.08f, .45f), new(-.2f, -.05f, .36f)], .008f, 5, Foam, .003f);
        for (var i = 0; i < 3; i++) mesh.At(.1f - i * .025f, .17f + i * .012f, .17f - i * .05f, 30).Block(.006f, .006f, .09f, .002f, Pink.Mix(Cream, .4f));
    }

    /// <summary>Clouds hang about its back, and along its sides burn the lights of a village.</summary>
    public static void Kun(MeshBuilder mesh)
    {
        for (var i = 0; i < 9; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 9);
            mesh.At(cosine * .17f, .24f + .02f * (i % 3), sine * .15f - .02f).Glow(50).Ball(.055f + .012f * (i % 2), .036f, .05f, 9, 6, Foam);
        }
        foreach (var side in Sides)
        {
            for (var i = 0; i < 9; i++) mesh.At(side * (.235f - .012f * i), .05f + .018f * (i % 2), .3f - i * .065f).Glow(230).Ball(.011f, 6, 4, Gold);
            mesh.At(side * .2f, .03f, .16f).TurnZ(side * 14).Surface(8, 3,
                (u, v) => new(side * u * .3f, .08f * MathF.Sin(u * 2.6f), (v - .5f) * (.2f + .16f * u - .26f * u * u) - u * u * .22f),
                (u, _) => (int)(u * 8) % 2 == 0 ? Deep : Deep.Mix(Cloth, .5f), Vector3.UnitY, bothSides: true);
        }
    }

    static void Rooster(MeshBuilder mesh)
    {
        mesh.At(0, .4f, 0).Ball(.34f, .34f, .46f, 9, 7, Foam);
        mesh.At(0, .85f, .32f).Ball(.2f, 8, 6, Foam);
        for (var i = 0; i < 3; i++) mesh.At(0, 1.05f, .42f - i * .12f).Ball(.07f, .11f, .08f, 6, 4, Red);
        mesh.At(0, .83f, .5f).TurnX(90).Cone(.07f, .17f, 5, Gold);
        for (var i = 0; i < 4; i++) mesh.At(0, .55f, -.35f).TurnX(-50 + i * 22).Ball(.06f, .4f, .09f, 6, 5, i % 2 == 0 ? Cloth : Red);
    }
}
