using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.Finds;

/// <summary>Things that nobody can explain, and some that shine. Each is about one unit large and looks to +z.</summary>
static class WonderFinds
{
    public static void DriftBottle(MeshBuilder mesh)
    {
        var glass = Leaf.Mix(Foam, .45f);
        var bottle = mesh.At(-.42f, .2f, 0, 12).TurnZ(-86);
        bottle.Glow(40).Lathe(16, [(0, 0), (.17f, .01f), (.19f, .05f), (.19f, .5f), (.07f, .66f), (.07f, .82f), (.09f, .83f), (.09f, .87f), (0, .87f)], glass, glass, glass, glass.Times(1.05f), glass, glass, glass.Times(1.1f), glass);
        bottle.At(0, .86f, 0).Cylinder(.055f, .065f, .09f, 9, Wood);
        var letter = bottle.At(.02f, .1f, .15f);
        letter.Cylinder(.06f, .06f, .36f, 9, Cream);
        letter.At(0, .15f, 0).Cylinder(.066f, .066f, .05f, 9, Red);
    }

    public static void Compass(MeshBuilder mesh)
    {
        var face = mesh.At(0, .1f, 0).TurnX(28);
        face.Lathe(22, [(0, -.05f), (.42f, -.05f), (.46f, 0), (.46f, .07f), (.4f, .08f), (.38f, .03f), (0, .03f)], Gold.Times(.85f), Gold, Gold, Gold.Times(1.05f), Gold, Cream);
        face.At(0, .05f, 0).TurnY(35).TurnX(90).Extrude([new(0, .3f), new(.05f, 0), new(0, -.3f), new(-.05f, 0)], .02f, Red, DarkRed, .006f);
        face.At(0, .05f, 0).Ball(.035f, 7, 5, Gold);
        face.At(0, .04f, -.29f).Lathe(9, [(.02f, 0), (.055f, .045f), (.03f, .045f)], Cloth, Foam);
    }

    public static void Camera(MeshBuilder mesh)
    {
        mesh.Block(.8f, .46f, .26f, .04f, Ink);
        mesh.At(0, .14f, 0).Block(.82f, .17f, .28f, .02f, Tile);
        mesh.At(0, .45f, 0).Block(.76f, .09f, .22f, .02f, DarkStone);
        mesh.At(0, .52f, 0).Block(.24f, .1f, .2f, .02f, Ink);
        mesh.At(.27f, .53f, 0).Cylinder(.045f, .045f, .06f, 8, Red);
        var lens = mesh.At(0, .23f, .12f).TurnX(90);
        lens.Lathe(18, [(.2f, 0), (.2f, .07f), (.17f, .08f), (.17f, .15f), (.14f, .16f), (.14f, .2f), (.11f, .2f), (.1f, .14f)], DarkStone, DarkStone, Ink, Ink, DarkStone, Ink, Ink);
        lens.Glow(70).Disc(.1f, .15f, 16, Shallow);
        mesh.Tube([new(-.4f, .4f, 0), new(-.55f, .7f, -.05f), new(0, .95f, -.12f), new(.55f, .7f, -.05f), new(.4f, .4f, 0)], .02f, 5, DarkWood);
    }

    public static void Bell(MeshBuilder mesh)
    {
        mesh.Glow(30).Lathe(18, [(.33f, 0), (.36f, .02f), (.29f, .1f), (.25f, .34f), (.15f, .48f), (0, .52f)], Gold, Gold.Times(1.05f), Gold, Gold, Gold.Times(1.05f));
        mesh.Disc(.33f, .01f, 18, DarkStraw, seenFromBelow: true);
        mesh.At(0, .1f, .285f).Block(.03f, .17f, .02f, .008f, Ink);
        mesh.At(0, .56f, 0).Ring(.06f, .02f, Gold);
        mesh.Tube([new(0, .6f, 0), new(.04f, .72f, 0), new(-.03f, .82f, 0), new(.02f, .95f, 0)], .02f, 5, Red);
        mesh.At(0, .68f, 0).Ball(.045f, 7, 5, Red);
    }

    public static void ShellPhone(MeshBuilder mesh)
    {
        Shell(mesh);
        mesh.At(.3f, .3f, .26f, 30).TurnX(90).Cylinder(.15f, .15f, .03f, 16, Gold);
        for (var i = 0; i < 8; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 9);
            mesh.At(.3f, .3f, .295f, 30).At(cosine * .1f, sine * .1f, 0).Ball(.02f, 5, 4, Cream);
        }
        mesh.Tube([.. Enumerable.Range(0, 26).Select(i => i / 25f).Select(t => new Vector3(
            -.42f - .2f * t + .05f * MathF.Cos(t * 44), .12f + .05f * MathF.Sin(t * 44), .1f + .4f * t))], .013f, 5, Ink);
    }

    public static void SleepingShell(MeshBuilder mesh)
    {
        Shell(mesh);
        var cap = mesh.At(.42f, .5f, 0).TurnZ(-50);
        cap.Lathe(12, [(.17f, 0), (.17f, .06f), (.13f, .13f), (.05f, .34f), (0, .36f)], Foam, Cloth, Cloth, Cloth);
        cap.At(.03f, .38f, 0).Ball(.05f, 7, 5, Foam);
    }

    public static void TinFrog(MeshBuilder mesh)
    {
        mesh.At(0, .08f, -.05f).Block(.5f, .3f, .56f, .09f, Leaf);
        mesh.At(0, .1f, .2f).Block(.4f, .2f, .12f, .04f, Foam);
        mesh.At(0, .32f, .14f).Block(.46f, .2f, .34f, .08f, Leaf.Times(1.08f));
        foreach (var side in Sides)
        {
            mesh.At(side * .15f, .54f, .18f).Ball(.1f, 9, 7, Foam);
            mesh.At(side * .15f, .55f, .265f).Ball(.05f, 7, 5, Ink);
            mesh.At(side * .28f, 0, -.12f, side * 15).Block(.14f, .2f, .36f, .05f, Leaf.Times(.9f));
            mesh.At(side * .2f, 0, .26f, side * 20).Block(.15f, .07f, .2f, .02f, Leaf.Times(.9f));
        }
        mesh.Bar(new(0, .24f, -.33f), new(0, .24f, -.5f), .025f, 6, Gold);
        foreach (var side in Sides) mesh.At(side * .075f, .24f, -.5f).Ring(.06f, .022f, Gold);
    }

    public static void GlassFloat(MeshBuilder mesh)
    {
        var ball = mesh.At(0, .4f, 0);
        ball.Glow(50).Ball(.37f, 20, 14, Shallow);
        ball.At(-.06f, .02f, .33f).Glow(90).Ball(.12f, .06f, .05f, 10, 6, Foam);
        ball.At(.12f, .13f, .315f).Glow(200).Ball(.06f, 10, 7, Gold);
        foreach (var turn in (float[])[0, 60, 120]) ball.TurnY(turn).Ring(.385f, .016f, DarkStraw);
        ball.Ring(.385f, .016f, DarkStraw, isLying: true);
        ball.At(0, .41f, 0).Ring(.05f, .018f, DarkStraw);
    }

    public static void Gong(MeshBuilder mesh)
    {
        foreach (var side in Sides) mesh.At(side * .5f, 0, 0).Block(.08f, .96f, .1f, .02f, Red);
        mesh.At(0, .9f, 0).Block(1.24f, .09f, .11f, .025f, Red);
        mesh.At(0, .46f, 0).TurnX(90).Glow(25).Lathe(22, [(0, -.03f), (.34f, -.03f), (.37f, 0), (.34f, .04f), (.13f, .04f), (.1f, .08f), (0, .085f)], Gold.Times(.85f), Gold, Gold, Gold.Times(1.04f), Gold, Gold.Times(1.08f));
        foreach (var side in Sides) mesh.Bar(new(side * .16f, .8f, 0), new(side * .2f, .92f, 0), .012f, 4, Cream);
        mesh.Bar(new(.62f, .02f, .2f), new(.5f, .6f, .06f), .02f, 6, Wood);
        mesh.At(.5f, .62f, .06f).Ball(.08f, 9, 6, Cream);
    }

    public static void ChessPiece(MeshBuilder mesh)
    {
        var piece = mesh.At(0, .42f, 0).TurnX(65);
        piece.At(0, -.1f, 0).Cylinder(.42f, .42f, .2f, 24, Wood, Wood, .05f);
        piece.At(0, .1f, 0).Disc(.33f, .004f, 24, Cream);
        piece.At(0, .105f, 0).Ring(.31f, .012f, Red, isLying: true);
        // 马, written with a brush: three strokes down, the hook, and the long one across
        void Stroke(params (float X, float Y)[] points) => piece.Tube([.. points.Select(point => new Vector3(-point.X, .112f, -point.Y))], .024f, 5, Red);
        Stroke((-.13f, .19f), (.11f, .19f), (.08f, .02f));
        Stroke((-.11f, .19f), (-.14f, .02f), (.15f, .02f), (.13f, -.19f), (.05f, -.15f));
        Stroke((-.2f, -.08f), (.06f, -.08f));
        piece.At(-.33f, .08f, .2f).Cone(.06f, .06f, 7, Stone);
    }

    public static void BentHook(MeshBuilder mesh)
    {
        mesh.Tube([new(-.55f, .12f, 0), new(-.1f, .16f, .02f), new(.35f, .12f, 0), new(.52f, .16f, .05f)], .035f, 7, DarkStone, .02f);
        mesh.At(.55f, .17f, .06f).TurnZ(-75).Cone(.045f, .13f, 6, DarkStone.Times(1.15f));
        for (var i = 0; i < 6; i++) mesh.At(-.2f + i * .07f, .18f, .02f).Block(.012f, .03f, .05f, .004f, Ink);
        mesh.At(-.58f, .12f, 0).Ring(.05f, .02f, DarkStone);
        mesh.Tube([new(-.58f, .12f, .03f), new(-.68f, .2f, .1f), new(-.6f, .05f, .2f), new(-.76f, .04f, .24f)], .01f, 4, Red);
    }

    public static void Pearl(MeshBuilder mesh)
    {
        Colour shell = Pink.Mix(Cream, .5f);
        foreach (var isLid in (bool[])[false, true])
        {
            var half = isLid ? mesh.At(0, .1f, -.3f).TurnX(-62).At(0, 0, .3f) : mesh.At(0, .1f, 0);
            half.Surface(14, 6, (u, v) =>
            {
                var angle = MathF.PI * (u * 1.16f - .08f);
                var rib = 1 + .05f * MathF.Abs(MathF.Sin(u * 7 * MathF.PI));
                return new(MathF.Cos(angle) * .5f * v * rib, (isLid ? 1 : -1) * .13f * (1 - v * v), MathF.Sin(angle) * .62f * v * rib - .3f);
            }, (u, _) => (int)(u * 14) % 2 == 0 ? shell : shell.Times(1.06f), Vector3.UnitY, bothSides: true);
        }
        mesh.At(0, .2f, .02f).Glow(220).Ball(.16f, 16, 11, Foam);
    }

    public static void FreeDoor(MeshBuilder mesh)
    {
        mesh.Block(.86f, .08f, .34f, .025f, Stone);
        foreach (var side in Sides) mesh.At(side * .34f, .06f, 0).Block(.13f, .98f, .2f, .025f, Stone);
        mesh.At(0, 1, 0).Block(.86f, .14f, .24f, .03f, Stone.Times(1.05f));
        mesh.At(0, .06f, 0).Block(.57f, .95f, .08f, .015f, Red);
        mesh.At(0, .06f, .045f).Box(.012f, .94f, .01f, DarkRed);
        foreach (var side in Sides) mesh.At(side * .1f, .52f, .06f).Ring(.05f, .014f, Gold);
        mesh.At(.06f, .085f, .26f).Ball(.3f, .014f, .14f, 14, 4, Shallow);
    }

    public static void HalfStar(MeshBuilder mesh)
    {
        Vector2 Point(int i) => new Vector2(MathF.Sin(i * MathF.PI / 5), MathF.Cos(i * MathF.PI / 5)) * (i % 2 == 0 ? .5f : .22f);
        var star = mesh.At(-.05f, .5f, 0).TurnZ(-14);
        star.Glow(180).Extrude([Point(0), Point(1), Point(2), Point(3), Point(4), Point(5), new(.06f, -.1f), new(-.04f, .04f), new(.05f, .2f)], .18f, Gold, Cream, .04f);
        for (var i = 0; i < 3; i++) star.Glow(140).Tube([new(-.06f, .2f - i * .16f, 0), new(-.3f, .26f - i * .16f, 0), new(-.58f + i * .08f, .22f - i * .15f, 0)], .026f, 5, Cream.Mix(Gold, .4f), .003f);
    }

    public static void MoonShadow(MeshBuilder mesh)
    {
        for (var i = 0; i < 3; i++) mesh.At(0, .02f + .012f * i, 0).Ring(.52f - i * .09f, .014f, Shallow, isLying: true);
        mesh.At(0, .05f, 0).Glow(160).Lathe(24, [(0, 0), (.3f, 0), (.32f, .02f), (.29f, .04f), (0, .045f)], Gold, Gold, Cream, Cream.Mix(Gold, .2f));
        foreach (var (x, z, size) in ((float, float, float)[])[(.1f, -.08f, .06f), (-.12f, .05f, .045f), (.05f, .15f, .035f)])
            mesh.At(x, .095f, z).Glow(90).Disc(size, 0, 10, Gold.Mix(Cream, .4f));
    }

    public static void Egg(MeshBuilder mesh)
    {
        mesh.Ball(.42f, .14f, .36f, 14, 7, DarkWood, DarkWood.Times(.85f));
        mesh.At(.24f, .06f, .1f).Ball(.16f, .11f, .14f, 9, 6, DarkWood.Mix(Earth, .2f));
        mesh.At(0, .42f, 0).TurnZ(-7).Ball(.27f, .36f, .27f, 18, 12, Shallow.Mix(Foam, .6f));
        mesh.At(-.1f, .55f, .21f).Glow(220).Ball(.045f, .06f, .02f, 9, 6, Foam);
    }

    public static void Anchor(MeshBuilder mesh)
    {
        mesh.At(0, .86f, 0).Ring(.1f, .035f, Gold);
        mesh.Bar(new(0, .06f, 0), new(0, .78f, 0), .055f, 8, Gold);
        mesh.Bar(new(-.24f, .64f, 0), new(.24f, .64f, 0), .045f, 8, Gold);
        mesh.Tube([.. Enumerable.Range(0, 11).Select(i => (i / 10f - .5f) * 2.4f).Select(angle => new Vector3(MathF.Sin(angle) * .42f, .44f - MathF.Cos(angle) * .4f, 0))], .055f, 8, Gold);
        foreach (var side in Sides) mesh.At(side * .4f, .28f, 0).TurnZ(-side * 20).Cone(.11f, .2f, 5, Gold.Times(1.05f));
        mesh.Tube([new(0, .95f, .04f), new(.16f, .82f, .1f), new(.1f, .5f, .12f), new(.3f, .25f, .16f), new(.14f, .02f, .22f), new(-.28f, .03f, .25f)], .03f, 6, DarkStraw);
    }

    public static void CrystalBoard(MeshBuilder mesh)
    {
        var board = mesh.At(0, .1f, 0).TurnX(24);
        board.Glow(60).Block(.9f, .08f, .9f, .02f, Shallow.Mix(Foam, .6f));
        for (var i = 0; i < 6; i++)
        {
            var offset = (i - 2.5f) * .15f;
            board.At(offset, .081f, 0).Box(.01f, .004f, .78f, Foam);
            board.At(0, .081f, offset).Box(.78f, .004f, .01f, Foam);
        }
        foreach (var (x, z, colour) in ((float, float, Colour)[])[(-.22f, .22f, Red), (.08f, .08f, Red), (.23f, -.22f, Ink), (-.07f, -.22f, Ink)])
            board.At(x, .08f, z).Cylinder(.08f, .08f, .06f, 14, colour, colour.Mix(Cream, .15f), .015f);
    }

    public static void PieceOfSky(MeshBuilder mesh)
    {
        var blue = Cloth.Mix(Shallow, .5f);
        for (var i = 0; i < 4; i++) mesh.At(.015f * (i % 2), i * .075f, -.01f * i).Block(.8f - i * .03f, .08f, .58f - i * .02f, .035f, blue.Times(.94f + i * .03f));
        foreach (var (x, z, size) in ((float, float, float)[])[(-.2f, .1f, .11f), (-.1f, .06f, .08f), (.22f, -.1f, .1f), (.13f, -.13f, .07f)])
            mesh.At(x, .305f, z).Glow(60).Ball(size, .025f, size * .6f, 10, 5, Foam);
        mesh.At(.04f, .08f, 0).Block(.07f, .25f, .62f, .01f, Gold);
        mesh.At(0, .16f, 0).Block(.83f, .07f, .06f, .01f, Gold);
        foreach (var side in Sides) mesh.At(.04f + side * .08f, .35f, 0).TurnZ(side * 35).Ball(.09f, .04f, .05f, 8, 5, Gold);
    }

    /// <summary>Rings that shrink along a spiral.</summary>
    static void Shell(MeshBuilder mesh)
    {
        const int Turns = 9;
        for (var i = 0; i < Turns; i++)
        {
            var share = i / (float)Turns;
            var size = .34f * (1 - share);
            mesh.At(-.16f + share * .78f, .3f + share * .22f, 0).TurnZ(-72).Ball(size, .12f * (1 - share * .6f), size, 14, 7, i % 2 == 0 ? Pink : Cream);
        }
        mesh.At(-.28f, .24f, .12f, -20).Ball(.1f, .2f, .16f, 12, 8, Pink.Mix(Red, .2f));
    }
}
