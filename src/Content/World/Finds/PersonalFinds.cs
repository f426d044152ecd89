using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.Finds;

/// <summary>Letters, toys and treasures that somebody once held dear. Each is about one unit large and looks to +z.</summary>
static class PersonalFinds
{
    public enum BootDetail { Fish, Patch, Flower, Ribbon }

    public static void Boot(MeshBuilder mesh, BootDetail detail)
    {
        var colour = detail == BootDetail.Ribbon ? Gold.Mix(Cream, .25f) : Gold;
        if (detail == BootDetail.Ribbon) mesh = mesh.Scale(-.8f, .8f, .8f).Glow(60);
        mesh.At(0, 0, .1f).Block(.36f, .07f, .74f, .03f, Ink);
        mesh.At(0, .07f, .2f).Ball(.19f, .19f, .3f, 16, 10, colour);
        mesh.At(0, .05f, -.08f).Lathe(16, [(.17f, 0), (.18f, .2f), (.19f, .62f), (.21f, .66f), (.21f, .72f), (.17f, .72f), (.16f, .5f), (0, .48f)], colour, colour, colour.Times(1.08f), colour.Times(1.08f), colour, DarkStraw, DarkStraw);
        switch (detail)
        {
            case BootDetail.Fish:
                mesh.At(0, .76f, -.08f).TurnX(-70).Ball(.09f, .08f, .17f, 10, 7, Orange, Cream);
                foreach (var side in Sides) mesh.At(side * .075f, .82f, -.03f).Ball(.03f, 7, 5, Colour.White);
                foreach (var side in Sides) mesh.At(side * .095f, .825f, -.02f).Ball(.017f, 6, 4, Ink);
                break;
            case BootDetail.Patch:
                mesh.At(.03f, .22f, .3f, 15).TurnX(28).Block(.16f, .03f, .14f, .01f, Turquoise);
                break;
            case BootDetail.Flower:
                mesh.At(0, .5f, -.08f).Scale(3.2f).Flower(1, Pink);
                break;
            case BootDetail.Ribbon:
                foreach (var side in Sides) mesh.At(side * .09f, .55f, .13f).TurnZ(side * 20).Ball(.09f, .05f, .03f, 8, 5, Red);
                break;
        }
    }

    /// <summary>An open folder with a red seal, still a little wet.</summary>
    public static void Certificate(MeshBuilder mesh)
    {
        mesh.At(0, .03f, .08f).Ball(.62f, .06f, .34f, 16, 6, Foam, Shallow);
        foreach (var side in Sides)
        {
            var page = mesh.At(side * .3f, .1f, 0).TurnX(28).TurnZ(side * 8);
            page.Block(.58f, .03f, .66f, .01f, Red);
            page.At(0, .03f, 0).Block(.5f, .012f, .58f, .004f, Cream);
        }
        mesh.At(.3f, .145f, .1f).TurnX(28).TurnZ(8).Cylinder(.1f, .1f, .02f, 14, Gold);
        for (var i = 0; i < 4; i++) mesh.At(-.3f, .17f + i * .045f, -.02f - i * .085f).TurnX(28).Box(.34f, .004f, .02f, DarkStone);
    }

    public static void Letter(MeshBuilder mesh)
    {
        var letter = mesh.At(0, .36f, 0).TurnX(-22);
        letter.At(0, -.28f, 0).Block(.9f, .56f, .03f, .01f, Cream);
        letter.At(0, .28f, .02f).Extrude([new(-.44f, 0), new(0, -.3f), new(.44f, 0)], .012f, Cream.Times(.94f));
        letter.At(-.28f, .1f, .022f).Box(.14f, .12f, .004f, Pink);
        letter.At(-.28f, .115f, .025f).Box(.11f, .09f, .004f, Cream);
        foreach (var side in Sides) letter.At(side * .03f, -.01f, .035f).Ball(.045f, .045f, .02f, 9, 6, Red);
        letter.At(0, -.045f, .035f).TurnZ(45).Box(.06f, .06f, .03f, Red);
        for (var i = 0; i < 6; i++) letter.At(-.26f + i * .02f, -.2f + i * .045f, .04f).Ball(.025f, .03f, .02f, 6, 4, Cloth.Mix(Pink, .5f));
        letter.Bar(new(-.3f, -.3f, .035f), new(-.15f, .06f, .035f), .008f, 4, Leaf);
    }

    public static void Gramophone(MeshBuilder mesh)
    {
        mesh.Block(.66f, .24f, .6f, .03f, Wood);
        mesh.At(0, .24f, 0).Cylinder(.25f, .25f, .03f, 20, Ink);
        mesh.At(0, .27f, 0).Cylinder(.08f, .08f, .01f, 12, Red);
        mesh.Tube([new(.24f, .27f, -.2f), new(.26f, .5f, -.26f), new(.16f, .62f, -.2f)], .03f, 7, Gold);
        mesh.At(.16f, .6f, -.2f).TurnZ(24).TurnX(34).Glow(25).Cells(8, 5, (u, v) =>
        {
            var (sine, cosine) = MathF.SinCos(u * MathF.Tau);
            var radius = .03f + .42f * v * v * (1 + .07f * MathF.Abs(MathF.Sin(u * 8 * MathF.PI)));
            return new(cosine * radius, v * .5f, sine * radius);
        }, (u, _) => (int)(u * 8) % 2 == 0 ? Gold : Gold.Times(.9f), point => new(point.X, -.2f, point.Z));
        mesh.At(.16f, .6f, -.2f).TurnZ(24).TurnX(34).Lathe(16, [(.43f, .49f), (.16f, .3f), (0, .12f)], Gold.Times(.8f), DarkStraw);
        mesh.At(.35f, .1f, 0).TurnZ(-90).Cylinder(.02f, .02f, .12f, 6, DarkStone);
    }

    public static void LongLifeLock(MeshBuilder mesh)
    {
        var silver = Foam.Mix(Tile, .3f);
        mesh.At(0, .72f, 0).Ring(.36f, .024f, silver);
        var shape = mesh.At(0, .26f, 0);
        foreach (var (x, y, size) in ((float, float, float)[])[(-.2f, .02f, .15f), (.2f, .02f, .15f), (0, .1f, .17f), (-.1f, -.07f, .13f), (.1f, -.07f, .13f)])
            shape.At(x, y, -.05f).TurnX(90).Cylinder(size, size, .1f, 16, silver, silver.Times(1.06f), .025f);
        shape.At(0, .02f, .06f).FishSign(.36f, Red, .05f);
        for (var i = 0; i < 3; i++)
        {
            var bell = shape.At((i - 1) * .15f, -.2f, 0);
            bell.Bar(default, new(0, -.06f, 0), .008f, 4, Red);
            bell.At(0, -.1f, 0).Ball(.045f, 8, 6, Gold);
        }
    }

    public static void Abacus(MeshBuilder mesh)
    {
        const int Rods = 7;
        var frame = mesh.At(0, .36f, 0).TurnX(-18);
        foreach (var side in Sides)
        {
            frame.At(0, side * .3f - .035f, 0).Block(1.12f, .07f, .1f, .02f, Wood);
            frame.At(side * .53f, -.32f, 0).Block(.07f, .64f, .1f, .02f, Wood);
        }
        frame.At(0, .09f, 0).Block(1.04f, .035f, .07f, .01f, Wood);
        for (var rod = 0; rod < Rods; rod++)
        {
            var x = (rod - 3) * .145f;
            frame.Bar(new(x, -.3f, 0), new(x, .3f, 0), .009f, 5, DarkWood);
            for (var bead = 0; bead < 5; bead++)
            {
                if (rod == 4 && bead == 2) continue;
                var y = bead == 4 ? .2f - .05f * (rod % 2) : -.23f + bead * .075f + .02f * (rod % 3);
                frame.At(x, y, 0).Ball(.062f, .034f, .062f, 9, 5, Gold);
            }
        }
        foreach (var (x, y, size) in ((float, float, float)[])[(.36f, -.31f, .03f), (.33f, -.275f, .014f), (.36f, -.265f, .014f), (.39f, -.275f, .014f)])
            frame.At(x, y, .052f).Ball(size, size, .006f, 7, 4, Orange);
    }

    /// <summary>One column of signs, held down by four pebbles.</summary>
    public static void FirstPage(MeshBuilder mesh)
    {
        var board = mesh.At(0, .1f, 0).TurnX(26);
        board.Block(.84f, .06f, 1, .02f, Wood);
        board.At(0, .062f, 0).Glow(50).Block(.66f, .015f, .84f, .005f, Cream.Mix(Straw, .25f));
        foreach (var (x, z) in Corners) board.At(x * .3f, .09f, z * .38f).Ball(.065f, .04f, .055f, 9, 5, Stone);
        for (var i = 0; i < 6; i++)
        {
            var sign = board.At(.14f, .081f, -.27f + i * .1f);
            sign.Box(.06f, .003f, .012f, Ink);
            sign.At(.005f * (i % 3), 0, .02f).Box(.014f, .003f, .045f, Ink);
            if (i % 2 == 0) sign.At(0, 0, .035f).Box(.055f, .003f, .01f, Ink);
        }
        mesh.At(0, .5f, -.52f).Glow(200).Ball(.3f, .06f, .03f, 12, 6, Gold);
    }

    public static void BowTie(MeshBuilder mesh)
    {
        var tie = mesh.At(0, .4f, 0);
        foreach (var side in Sides)
        {
            tie.At(side * .08f, 0, 0).TurnZ(-side * 90).Lathe(14, [(.09f, 0), (.16f, .1f), (.32f, .42f), (.28f, .46f), (0, .43f)], Red, Red, Red.Times(1.05f), DarkRed);
            for (var i = 0; i < 7; i++) tie.At(side * (.2f + i % 3 * .11f), (i % 4 - 1.5f) * .1f, .17f + .035f * (i % 3)).Ball(.028f, .028f, .015f, 7, 4, Foam);
        }
        tie.Ball(.11f, .13f, .13f, 12, 8, DarkRed);
    }

    public static void RentNote(MeshBuilder mesh)
    {
        mesh.At(0, .01f, 0, 12).Block(.8f, .015f, .62f, .005f, Cream);
        for (var i = 0; i < 4; i++) mesh.At(-.1f, .027f, -.2f + i * .08f, 12).Box(.42f, .003f, .016f, DarkStone);
        mesh.At(.27f, .03f, .18f, 30).Ball(.055f, .006f, .075f, 10, 4, Red);
        var nut = mesh.At(-.2f, .19f, .1f, 20).TurnX(24);
        nut.Lathe(16, [(0, -.19f), (.13f, -.16f), (.2f, -.05f), (.215f, .03f), (.17f, .035f), (.1f, -.08f), (0, -.1f)], DarkWood, DarkWood, DarkWood, DarkWood, Foam, Foam);
    }

    public static void BambooChair(MeshBuilder mesh)
    {
        foreach (var side in Sides)
        {
            mesh.Tube([new(side * .27f, .62f, -.55f), new(side * .27f, .2f, -.12f), new(side * .27f, .22f, .45f)], .028f, 6, Straw);
            mesh.Bar(new(side * .27f, 0, -.25f), new(side * .27f, .38f, -.32f), .026f, 6, DarkStraw);
            mesh.Bar(new(side * .27f, 0, .35f), new(side * .27f, .36f, .3f), .026f, 6, DarkStraw);
            mesh.Bar(new(side * .3f, .37f, -.35f), new(side * .3f, .35f, .35f), .03f, 6, Straw);
        }
        for (var i = 0; i < 13; i++)
        {
            var z = i / 12f * .95f - .5f;
            var y = z < -.12f ? .2f + (-.12f - z) * .97f : .21f;
            mesh.Bar(new(-.27f, y, z), new(.27f, y, z), .02f, 5, Straw.Times(i % 2 == 0 ? 1 : .93f));
        }
        mesh.At(0, .56f, -.46f).TurnX(45).Block(.42f, .09f, .2f, .035f, Cream);
        mesh.At(.38f, .2f, .1f).TurnZ(-14).TurnY(70).Extrude([.. Enumerable.Range(0, 9).Select(i => (i / 8f - .5f) * 2.4f).Select(angle => new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * .2f), new(0, -.05f)], .02f, Straw, DarkStraw, .005f);
    }

    public static void WishTag(MeshBuilder mesh)
    {
        var tag = mesh.At(0, .42f, 0).TurnZ(-6);
        tag.Extrude([new(-.24f, .3f), new(-.14f, .4f), new(.14f, .4f), new(.24f, .3f), new(.24f, -.4f), new(-.24f, -.4f)], .07f, LightWood, Wood, .02f);
        tag.At(0, .3f, .04f).TurnX(90).Cylinder(.035f, .035f, .01f, 9, Ink);
        for (var i = 0; i < 4; i++)
        {
            tag.At(0, .12f - i * .13f, .038f).Box(.16f, .016f, .004f, Ink);
            tag.At(.02f * (i % 2), .1f - i * .13f, .038f).Box(.02f, .07f, .004f, Ink);
        }
        tag.Tube([new(0, .3f, .05f), new(.05f, .48f, .03f), new(-.02f, .6f, 0)], .02f, 5, Red);
        tag.At(0, .52f, .02f).Ball(.05f, 8, 6, Red);
    }

    public static void CoinJar(MeshBuilder mesh)
    {
        for (var i = 0; i < 30; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var distance = .2f * MathF.Sqrt(i * .618f % 1);
            mesh.At(cosine * distance, .08f + i * .014f, sine * distance).TurnX(i * 37 % 60 - 30).Glow(60).Cylinder(.075f, .075f, .02f, 10, Gold);
        }
        // the glass is a few lines of light, so that one sees what is in it
        foreach (var y in (float[])[.02f, .3f, .56f]) mesh.At(0, y, 0).Ring(y == .3f ? .31f : .28f, .014f, Shallow, isLying: true);
        for (var i = 0; i < 8; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 8);
            mesh.Tube([new(cosine * .28f, .02f, sine * .28f), new(cosine * .31f, .3f, sine * .31f), new(cosine * .28f, .56f, sine * .28f)], .008f, 4, Shallow.Mix(Foam, .5f));
        }
        mesh.At(0, .57f, 0).Cylinder(.25f, .25f, .09f, 16, Wood, Wood, .02f);
        mesh.At(0, .66f, 0).Lathe(14, [(.3f, -.12f), (.25f, 0), (.1f, .04f), (0, .05f)], Red);
    }

    /// <summary>Gold wheat and light in a little blue box: the other half is still asleep.</summary>
    public static void HalfDream(MeshBuilder mesh)
    {
        mesh.Block(.62f, .34f, .46f, .03f, Cloth);
        mesh.At(0, .33f, 0).Glow(220).Box(.52f, .015f, .36f, Gold);
        mesh.At(0, .34f, -.23f).TurnX(-48).Block(.66f, .05f, .5f, .02f, Cloth.Times(1.1f));
        for (var i = 0; i < 5; i++)
        {
            var ear = mesh.At((i - 2) * .1f, .33f, .02f * (i % 2)).TurnZ((2 - i) * 11);
            ear.Bar(default, new(0, .3f, 0), .009f, 4, Gold);
            for (var j = 0; j < 4; j++) ear.At(j % 2 * .03f - .015f, .22f + j * .045f, 0).Glow(120).Ball(.022f, .035f, .022f, 6, 4, Gold);
        }
    }

    public static void OldFloat(MeshBuilder mesh)
    {
        mesh.At(0, .04f, 0).Ring(.42f, .02f, Shallow, isLying: true);
        mesh.At(0, .03f, 0).Ring(.28f, .016f, Foam, isLying: true);
        var body = mesh.At(0, .36f, 0).TurnZ(-12);
        body.Ball(.2f, .24f, .2f, 16, 10, Red, Foam);
        body.At(0, .22f, 0).Cylinder(.03f, .018f, .3f, 7, DarkWood);
        body.At(0, .52f, 0).Ball(.04f, 7, 5, Orange);
        mesh.Tube([new(0, .13f, 0), new(.06f, .04f, .02f), new(.03f, -.05f, .04f)], .008f, 4, DarkStone);
    }

    public static void Figurehead(MeshBuilder mesh)
    {
        foreach (var (x, z) in Corners) mesh.Bar(new(x * .16f, 0, z * .16f), new(x * .11f, .2f, z * .11f), .025f, 6, DarkWood);
        mesh.At(0, .18f, 0).Cylinder(.2f, .2f, .05f, 14, Wood, Wood, .012f);
        mesh.At(0, .22f, 0).Lathe(14, [(.19f, 0), (.13f, .14f), (.17f, .3f), (.1f, .42f), (.05f, .45f), (0, .46f)], Turquoise, Turquoise, Turquoise.Times(1.06f), LightWood, LightWood);
        mesh.At(0, .8f, 0).Ball(.14f, .15f, .14f, 14, 10, LightWood);
        mesh.At(0, .85f, -.035f).Ball(.155f, .14f, .15f, 14, 9, Wood);
        mesh.At(0, .68f, -.12f).Ball(.1f, .18f, .07f, 10, 8, Wood);
        foreach (var side in Sides)
        {
            mesh.Tube([new(side * .16f, .54f, 0), new(side * .21f, .42f, .08f), new(-side * .05f, .44f, .19f)], .04f, 7, LightWood);
            mesh.At(side * .05f, .8f, .13f).Ball(.016f, .022f, .01f, 6, 4, Ink);
        }
        mesh.At(0, .74f, .135f).Ball(.022f, .01f, .01f, 6, 4, Red);
    }
}
