using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.Finds;

/// <summary>Things from somebody's kitchen, shelf or wardrobe. Each is about one unit large and looks to +z.</summary>
static class HouseholdFinds
{
    public static void Radio(MeshBuilder mesh)
    {
        mesh.Block(.9f, .56f, .3f, .06f, LightWood);
        mesh.At(-.16f, .08f, .15f).Block(.48f, .4f, .03f, .02f, Cream);
        for (var i = 0; i < 5; i++) mesh.At(-.16f, .13f + i * .07f, .17f).Box(.4f, .015f, .01f, DarkStraw);
        foreach (var y in (float[])[.16f, .4f]) Dial(mesh.At(.28f, y, .16f), .08f, Gold);
        mesh.Tube([new(.34f, .54f, 0), new(.42f, .85f, 0), new(.58f, 1.08f, 0)], .014f, 5, DarkStone);
        mesh.At(.58f, 1.08f, 0).Ball(.03f, 6, 4, DarkStone);
    }

    public static void Umbrella(MeshBuilder mesh)
    {
        var open = mesh.At(0, .38f, 0).TurnZ(-24);
        open.Cells(10, 4, (u, v) =>
        {
            var (sine, cosine) = MathF.SinCos(u * MathF.Tau);
            var outward = 1 - v;
            return new(cosine * .52f * outward, .46f * (1 - outward * outward), sine * .52f * outward);
        }, (u, _) => (int)(u * 10) % 2 == 0 ? Red : Cream, _ => Vector3.UnitY);
        open.Disc(.52f, 0, 10, DarkRed, seenFromBelow: true);
        open.Bar(new(0, -.42f, 0), new(0, .5f, 0), .018f, 6, Wood);
        open.Tube([new(0, -.42f, 0), new(.02f, -.5f, 0), new(.09f, -.52f, 0), new(.13f, -.45f, 0)], .024f, 6, Wood);
        foreach (var side in Sides) open.At(side * .05f, -.3f, .02f).Ball(.05f, .035f, .02f, 7, 4, Pink);
    }

    public static void StrawHat(MeshBuilder mesh)
    {
        mesh.At(0, .1f, 0).TurnX(18).Lathe(16, [(0, 0), (.5f, -.02f), (.52f, .01f), (.28f, .04f), (.27f, .17f), (.2f, .25f), (0, .27f)], DarkStraw, DarkStraw, Straw, Straw, Straw, Straw.Times(1.05f));
        mesh.At(0, .1f, 0).TurnX(18).Lathe(16, [(.29f, .05f), (.285f, .11f)], Red);
        mesh.At(.2f, .2f, .2f, 40).TurnX(-30).Block(.13f, .09f, .01f, .003f, Cream);
    }

    public static void Keys(MeshBuilder mesh)
    {
        mesh.At(0, .72f, 0).Ring(.17f, .022f, DarkStone);
        for (var i = 0; i < 5; i++)
        {
            var colour = i == 2 ? Gold : DarkStone.Times(1.1f);
            var key = mesh.At(0, .56f, .02f * i).TurnZ((i - 2) * 24);
            key.At(0, -.06f, 0).Ring(.065f, .02f, colour);
            key.At(0, -.5f, 0).Block(.04f, .38f, .025f, .006f, colour);
            foreach (var y in (float[])[-.49f, -.4f]) key.At(.045f, y, 0).Block(.06f, .05f, .022f, .006f, colour);
        }
    }

    public static void EnamelMug(MeshBuilder mesh)
    {
        mesh.Lathe(18, [(0, 0), (.26f, 0), (.27f, .52f), (.29f, .56f), (.25f, .56f), (.24f, .1f), (0, .1f)], Foam, Foam, Cloth, Cloth, Foam.Times(.92f), Foam.Times(.9f));
        mesh.Tube([new(.27f, .46f, 0), new(.43f, .42f, 0), new(.43f, .2f, 0), new(.27f, .14f, 0)], .03f, 6, Cloth);
        mesh.At(-.14f, .12f, .235f, -30).Ball(.035f, .025f, .01f, 6, 4, Ink);
        mesh.At(0, .3f, .275f).Star(.1f, .02f, Red);
    }

    public static void Glasses(MeshBuilder mesh)
    {
        foreach (var side in Sides)
        {
            mesh.At(side * .23f, .2f, .1f).Ring(.17f, .02f, DarkStone);
            mesh.At(side * .23f, .2f, .1f).TurnX(90).Glow(50).Cylinder(.16f, .16f, .01f, 16, Shallow);
            mesh.Tube([new(side * .4f, .24f, .1f), new(side * .43f, .24f, -.15f), new(side * .4f, .2f, -.4f)], .016f, 5, DarkStone);
        }
        mesh.Tube([new(-.07f, .24f, .1f), new(0, .28f, .12f), new(.07f, .24f, .1f)], .016f, 5, DarkStone);
        mesh.At(.43f, .24f, -.05f).TurnX(90).Cylinder(.03f, .03f, .1f, 7, Red);
    }

    public static void WallClock(MeshBuilder mesh)
    {
        var clock = mesh.At(0, .62f, 0).TurnX(90);
        clock.Cylinder(.38f, .38f, .12f, 20, Wood, Wood, .03f);
        clock.At(0, .12f, 0).Disc(.31f, .005f, 20, Cream);
        ClockHands(mesh.At(0, .62f, .14f), .26f, hour: 5);
        mesh.At(0, .1f, .02f).Block(.03f, .2f, .03f, .01f, Gold);
        mesh.At(0, .08f, .03f).TurnX(90).Cylinder(.07f, .07f, .03f, 12, Gold);
        for (var i = 0; i < 4; i++) mesh.At(-.34f + .02f * i, .5f + i * .08f, .06f, i * 40).Tuft(1.1f, i, Leaf);
    }

    public static void PickleJar(MeshBuilder mesh)
    {
        mesh.Jar(.38f, .66f, Earth.Times(.85f));
        mesh.At(0, .6f, 0).Lathe(14, [(.3f, -.08f), (.25f, 0), (.2f, .07f), (0, .09f)], Red.Times(.9f), Red);
        mesh.At(0, .58f, 0).Ring(.235f, .022f, DarkStraw, isLying: true);
        mesh.Tube([new(.2f, .57f, .13f), new(.27f, .45f, .18f), new(.26f, .36f, .2f)], .018f, 5, DarkStraw);
    }

    public static void CeladonBowl(MeshBuilder mesh)
    {
        Colour glaze = Leaf.Mix(Foam, .6f), line = Leaf.Mix(Foam, .25f);
        mesh.Block(.6f, .07f, .5f, .02f, DarkWood);
        foreach (var (x, z) in Corners) mesh.At(x * .22f, -.06f, z * .17f).Block(.07f, .08f, .07f, .015f, DarkWood);
        mesh.At(0, .07f, 0).Lathe(20, [(.13f, 0), (.14f, .05f), (.3f, .14f), (.43f, .34f), (.4f, .34f), (.27f, .17f), (0, .1f)], glaze.Times(.9f), glaze, glaze, glaze.Times(1.05f), glaze, glaze.Times(.95f));
        mesh.At(0, .25f, -.2f).TurnX(-50).FishSign(.36f, line, .03f);
    }

    public static void MusicBox(MeshBuilder mesh)
    {
        mesh.Block(.66f, .28f, .48f, .03f, Turquoise);
        mesh.At(0, .26f, 0).Block(.7f, .04f, .52f, .012f, Gold);
        var lid = mesh.At(0, .28f, -.24f).TurnX(-18);
        lid.Block(.66f, .46f, .06f, .02f, Turquoise);
        lid.At(0, .06f, .035f).Glow(60).Block(.5f, .34f, .01f, .003f, Shallow.Mix(Foam, .5f));
        var dancer = mesh.At(0, .3f, .05f);
        dancer.Bar(default, new(0, .14f, 0), .014f, 5, Skin);
        dancer.At(0, .13f, 0).Lathe(12, [(.16f, 0), (.05f, .07f), (.045f, .16f), (0, .17f)], Pink);
        dancer.At(0, .35f, 0).Ball(.05f, 8, 6, Skin);
        dancer.At(0, .38f, -.01f).Ball(.052f, .04f, .052f, 8, 5, Ink);
        foreach (var side in Sides) dancer.Tube([new(side * .04f, .26f, 0), new(side * .11f, .34f, 0), new(side * .03f, .46f, 0)], .012f, 5, Skin);
    }

    public static void RiceBowl(MeshBuilder mesh)
    {
        mesh.Lathe(18, [(0, 0), (.17f, 0), (.18f, .05f), (.38f, .3f), (.39f, .34f), (.34f, .34f), (0, .3f)], Foam, Foam, Foam, Cloth, Cloth, Foam);
        mesh.At(0, .32f, 0).Ball(.33f, .13f, .33f, 16, 8, Foam, Foam);
        foreach (var side in Sides) mesh.Bar(new(side * .05f - .15f, .38f, .2f), new(side * .03f + .42f, .56f, -.28f), .015f, 5, Wood);
        mesh.At(.36f, 0, .36f, 25).Block(.26f, .015f, .18f, .004f, Cream);
    }

    public static void AlarmClock(MeshBuilder mesh)
    {
        mesh.At(0, .38f, -.08f).TurnX(90).Cylinder(.32f, .32f, .16f, 20, Red, Red, .03f);
        mesh.At(0, .38f, .085f).TurnX(90).Disc(.25f, 0, 20, Cream);
        ClockHands(mesh.At(0, .38f, .1f), .2f, hour: 6);
        foreach (var side in Sides)
        {
            mesh.At(side * .2f, .68f, 0).TurnZ(-side * 28).Ball(.13f, .1f, .13f, 12, 7, Gold);
            mesh.Bar(new(side * .16f, .12f, 0), new(side * .26f, 0, 0), .03f, 6, DarkRed);
        }
        Rooster(mesh.At(0, .74f, 0).Scale(.2f));
    }

    public static void SunGlasses(MeshBuilder mesh)
    {
        foreach (var side in Sides)
        {
            mesh.At(side * .27f, .1f, .1f).Block(.48f, .34f, .06f, .03f, Ink);
            mesh.At(side * .27f, .14f, .12f).Block(.39f, .26f, .04f, .02f, DarkTile);
            mesh.At(side * .27f - .08f, .2f, .145f).TurnZ(-30).Glow(120).Box(.03f, .15f, .006f, Foam);
            mesh.Bar(new(side * .5f, .34f, .1f), new(side * .5f, .32f, -.4f), .025f, 5, Ink);
        }
        mesh.At(0, .3f, .1f).Block(.14f, .05f, .05f, .015f, Ink);
    }

    public static void Pillow(MeshBuilder mesh)
    {
        mesh.At(0, .18f, 0).Cells(14, 12, (u, v) =>
        {
            var (sineU, cosineU) = MathF.SinCos(u * MathF.Tau);
            var up = (v - .5f) * MathF.PI;
            float x = MathF.Sign(cosineU) * MathF.Pow(MathF.Abs(cosineU), .55f), z = MathF.Sign(sineU) * MathF.Pow(MathF.Abs(sineU), .55f);
            var rim = MathF.Pow(MathF.Max(0, MathF.Cos(up)), .5f);
            return new(x * rim * .52f, MathF.Sin(up) * .18f - (v > .8f ? .07f * (v - .8f) * 5 : 0), z * rim * .36f);
        }, (u, _) => (int)(u * 14) % 4 == 0 ? Cloth : Foam, point => point);
        mesh.At(0, .28f, 0).Disc(.15f, 0, 14, Shallow);
    }

    // ---- parts that several finds have ----

    static void Dial(MeshBuilder mesh, float radius, Colour colour)
    {
        mesh.TurnX(90).Cylinder(radius, radius * .85f, .05f, 10, colour, colour, .012f);
        mesh.At(0, 0, .055f).Box(.015f, radius * .8f, .01f, Ink);
    }

    static void ClockHands(MeshBuilder mesh, float length, int hour)
    {
        mesh.Block(.024f, length, .012f, .004f, Ink);
        mesh.TurnZ(-hour * 30).Block(.034f, length * .66f, .012f, .004f, Ink);
        mesh.Ball(.03f, 6, 4, Gold);
    }

    static void Rooster(MeshBuilder mesh)
    {
        mesh.At(0, .3f, 0).Ball(.34f, .3f, .4f, 9, 7, Foam);
        mesh.At(0, .72f, .25f).Ball(.2f, 8, 6, Foam);
        for (var i = 0; i < 3; i++) mesh.At(0, .92f, .35f - i * .12f).Ball(.07f, .11f, .08f, 6, 4, Red);
        mesh.At(0, .7f, .43f).TurnX(90).Cone(.07f, .17f, 5, Gold);
    }
}
