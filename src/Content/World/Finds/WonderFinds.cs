using static Content.World.Kit.Palette;

namespace Content.World.Finds;

/// <summary>Things that nobody can explain, and some that shine. Each is about one unit large and looks to +z.</summary>
static class WonderFinds
{
    public static void DriftBottle(MeshBuilder mesh)
    {
        var glass = Leaf.Mix(Foam, 0.45f);
        var bottle = mesh.At(-0.42f, 0.2f, 0, 12).TurnZ(-86);
        bottle.Glow(40).Lathe(
            16, [(0, 0), (0.17f, 0.01f), (0.19f, 0.05f), (0.19f, 0.5f), (0.07f, 0.66f), (0.07f, 0.82f), (0.09f, 0.83f), (0.09f, 0.87f), (0, 0.87f)], glass, glass, glass,
            glass.Times(1.05f), glass, glass, glass.Times(1.1f), glass);
        bottle.At(0, 0.86f, 0).Cylinder(0.055f, 0.065f, 0.09f, 9, Wood);
        var letter = bottle.At(0.02f, 0.1f, 0.15f);
        letter.Cylinder(0.06f, 0.06f, 0.36f, 9, Cream);
        letter.At(0, 0.15f, 0).Cylinder(0.066f, 0.066f, 0.05f, 9, Red);
    }

    public static void Compass(MeshBuilder mesh)
    {
        var face = mesh.At(0, 0.1f, 0).TurnX(28);
        face.Lathe(
            22, [(0, -0.05f), (0.42f, -0.05f), (0.46f, 0), (0.46f, 0.07f), (0.4f, 0.08f), (0.38f, 0.03f), (0, 0.03f)], Gold.Times(0.85f), Gold, Gold, Gold.Times(1.05f),
            Gold, Cream);
        face.At(0, 0.05f, 0).TurnY(35).TurnX(90).Extrude([new(0, 0.3f), new(0.05f, 0), new(0, -0.3f), new(-0.05f, 0)], 0.02f, Red, DarkRed, 0.006f);
        face.At(0, 0.05f, 0).Ball(0.035f, 7, 5, Gold);
        face.At(0, 0.04f, -0.29f).Lathe(9, [(0.02f, 0), (0.055f, 0.045f), (0.03f, 0.045f)], Cloth, Foam);
    }

    public static void Camera(MeshBuilder mesh)
    {
        mesh.Block(0.8f, 0.46f, 0.26f, 0.04f, Ink);
        mesh.At(0, 0.14f, 0).Block(0.82f, 0.17f, 0.28f, 0.02f, Tile);
        mesh.At(0, 0.45f, 0).Block(0.76f, 0.09f, 0.22f, 0.02f, DarkStone);
        mesh.At(0, 0.52f, 0).Block(0.24f, 0.1f, 0.2f, 0.02f, Ink);
        mesh.At(0.27f, 0.53f, 0).Cylinder(0.045f, 0.045f, 0.06f, 8, Red);
        var lens = mesh.At(0, 0.23f, 0.12f).TurnX(90);
        lens.Lathe(
            18, [(0.2f, 0), (0.2f, 0.07f), (0.17f, 0.08f), (0.17f, 0.15f), (0.14f, 0.16f), (0.14f, 0.2f), (0.11f, 0.2f), (0.1f, 0.14f)], DarkStone, DarkStone, Ink, Ink,
            DarkStone, Ink, Ink);
        lens.Glow(70).Disc(0.1f, 0.15f, 16, Shallow);
        mesh.Tube([new(-0.4f, 0.4f, 0), new(-0.55f, 0.7f, -0.05f), new(0, 0.95f, -0.12f), new(0.55f, 0.7f, -0.05f), new(0.4f, 0.4f, 0)], 0.02f, 5, DarkWood);
    }

    public static void Bell(MeshBuilder mesh)
    {
        mesh.Glow(30).Lathe(18, [(0.33f, 0), (0.36f, 0.02f), (0.29f, 0.1f), (0.25f, 0.34f), (0.15f, 0.48f), (0, 0.52f)], Gold, Gold.Times(1.05f), Gold, Gold, Gold.Times(1.05f));
        mesh.Disc(0.33f, 0.01f, 18, DarkStraw, seenFromBelow: true);
        mesh.At(0, 0.1f, 0.285f).Block(0.03f, 0.17f, 0.02f, 0.008f, Ink);
        mesh.At(0, 0.56f, 0).Ring(0.06f, 0.02f, Gold);
        mesh.Tube([new(0, 0.6f, 0), new(0.04f, 0.72f, 0), new(-0.03f, 0.82f, 0), new(0.02f, 0.95f, 0)], 0.02f, 5, Red);
        mesh.At(0, 0.68f, 0).Ball(0.045f, 7, 5, Red);
    }

    public static void ShellPhone(MeshBuilder mesh)
    {
        Shell(mesh);
        mesh.At(0.3f, 0.3f, 0.26f, 30).TurnX(90).Cylinder(0.15f, 0.15f, 0.03f, 16, Gold);
        for (var i = 0; i < 8; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 9);
            mesh.At(0.3f, 0.3f, 0.295f, 30).At(cosine * 0.1f, sine * 0.1f, 0).Ball(0.02f, 5, 4, Cream);
        }
        mesh.Tube([.. Enumerable.Range(0, 26).Select(i => i / 25f).Select(t => new Vector3(
            -0.42f - 0.2f * t + 0.05f * MathF.Cos(t * 44), 0.12f + 0.05f * MathF.Sin(t * 44), 0.1f + 0.4f * t))], 0.013f, 5, Ink);
    }

    public static void SleepingShell(MeshBuilder mesh)
    {
        Shell(mesh);
        var cap = mesh.At(0.42f, 0.5f, 0).TurnZ(-50);
        cap.Lathe(12, [(0.17f, 0), (0.17f, 0.06f), (0.13f, 0.13f), (0.05f, 0.34f), (0, 0.36f)], Foam, Cloth, Cloth, Cloth);
        cap.At(0.03f, 0.38f, 0).Ball(0.05f, 7, 5, Foam);
    }

    public static void TinFrog(MeshBuilder mesh)
    {
        mesh.At(0, 0.08f, -0.05f).Block(0.5f, 0.3f, 0.56f, 0.09f, Leaf);
        mesh.At(0, 0.1f, 0.2f).Block(0.4f, 0.2f, 0.12f, 0.04f, Foam);
        mesh.At(0, 0.32f, 0.14f).Block(0.46f, 0.2f, 0.34f, 0.08f, Leaf.Times(1.08f));
        foreach (var side in Sides)
        {
            mesh.At(side * 0.15f, 0.54f, 0.18f).Ball(0.1f, 9, 7, Foam);
            mesh.At(side * 0.15f, 0.55f, 0.265f).Ball(0.05f, 7, 5, Ink);
            mesh.At(side * 0.28f, 0, -0.12f, side * 15).Block(0.14f, 0.2f, 0.36f, 0.05f, Leaf.Times(0.9f));
            mesh.At(side * 0.2f, 0, 0.26f, side * 20).Block(0.15f, 0.07f, 0.2f, 0.02f, Leaf.Times(0.9f));
        }
        mesh.Bar(new(0, 0.24f, -0.33f), new(0, 0.24f, -0.5f), 0.025f, 6, Gold);
        foreach (var side in Sides) mesh.At(side * 0.075f, 0.24f, -0.5f).Ring(0.06f, 0.022f, Gold);
    }

    public static void GlassFloat(MeshBuilder mesh)
    {
        var ball = mesh.At(0, 0.4f, 0);
        ball.Glow(50).Ball(0.37f, 20, 14, Shallow);
        ball.At(-0.06f, 0.02f, 0.33f).Glow(90).Ball(0.12f, 0.06f, 0.05f, 10, 6, Foam);
        ball.At(0.12f, 0.13f, 0.315f).Glow(200).Ball(0.06f, 10, 7, Gold);
        foreach (var turn in (float[])[0, 60, 120]) ball.TurnY(turn).Ring(0.385f, 0.016f, DarkStraw);
        ball.Ring(0.385f, 0.016f, DarkStraw, isLying: true);
        ball.At(0, 0.41f, 0).Ring(0.05f, 0.018f, DarkStraw);
    }

    public static void Gong(MeshBuilder mesh)
    {
        foreach (var side in Sides) mesh.At(side * 0.5f, 0, 0).Block(0.08f, 0.96f, 0.1f, 0.02f, Red);
        mesh.At(0, 0.9f, 0).Block(1.24f, 0.09f, 0.11f, 0.025f, Red);
        mesh.At(0, 0.46f, 0).TurnX(90).Glow(25).Lathe(
            22, [(0, -0.03f), (0.34f, -0.03f), (0.37f, 0), (0.34f, 0.04f), (0.13f, 0.04f), (0.1f, 0.08f), (0, 0.085f)], Gold.Times(0.85f), Gold, Gold, Gold.Times(1.04f),
            Gold, Gold.Times(1.08f));
        foreach (var side in Sides) mesh.Bar(new(side * 0.16f, 0.8f, 0), new(side * 0.2f, 0.92f, 0), 0.012f, 4, Cream);
        mesh.Bar(new(0.62f, 0.02f, 0.2f), new(0.5f, 0.6f, 0.06f), 0.02f, 6, Wood);
        mesh.At(0.5f, 0.62f, 0.06f).Ball(0.08f, 9, 6, Cream);
    }

    public static void ChessPiece(MeshBuilder mesh)
    {
        var piece = mesh.At(0, 0.42f, 0).TurnX(65);
        piece.At(0, -0.1f, 0).Cylinder(0.42f, 0.42f, 0.2f, 24, Wood, Wood, 0.05f);
        piece.At(0, 0.1f, 0).Disc(0.33f, 0.004f, 24, Cream);
        piece.At(0, 0.105f, 0).Ring(0.31f, 0.012f, Red, isLying: true);
        // 马, written with a brush: three strokes down, the hook, and the long one across
        void Stroke(params (float X, float Y)[] points) => piece.Tube([.. points.Select(point => new Vector3(-point.X, 0.112f, -point.Y))], 0.024f, 5, Red);
        Stroke((-0.13f, 0.19f), (0.11f, 0.19f), (0.08f, 0.02f));
        Stroke((-0.11f, 0.19f), (-0.14f, 0.02f), (0.15f, 0.02f), (0.13f, -0.19f), (0.05f, -0.15f));
        Stroke((-0.2f, -0.08f), (0.06f, -0.08f));
        piece.At(-0.33f, 0.08f, 0.2f).Cone(0.06f, 0.06f, 7, Stone);
    }

    public static void BentHook(MeshBuilder mesh)
    {
        mesh.Tube([new(-0.55f, 0.12f, 0), new(-0.1f, 0.16f, 0.02f), new(0.35f, 0.12f, 0), new(0.52f, 0.16f, 0.05f)], 0.035f, 7, DarkStone, 0.02f);
        mesh.At(0.55f, 0.17f, 0.06f).TurnZ(-75).Cone(0.045f, 0.13f, 6, DarkStone.Times(1.15f));
        for (var i = 0; i < 6; i++) mesh.At(-0.2f + i * 0.07f, 0.18f, 0.02f).Block(0.012f, 0.03f, 0.05f, 0.004f, Ink);
        mesh.At(-0.58f, 0.12f, 0).Ring(0.05f, 0.02f, DarkStone);
        mesh.Tube([new(-0.58f, 0.12f, 0.03f), new(-0.68f, 0.2f, 0.1f), new(-0.6f, 0.05f, 0.2f), new(-0.76f, 0.04f, 0.24f)], 0.01f, 4, Red);
    }

    public static void Pearl(MeshBuilder mesh)
    {
        Colour shell = Pink.Mix(Cream, 0.5f);
        foreach (var isLid in (bool[])[false, true])
        {
            var half = isLid ? mesh.At(0, 0.1f, -0.3f).TurnX(-62).At(0, 0, 0.3f) : mesh.At(0, 0.1f, 0);
            half.Surface(14, 6, (u, v) =>
            {
                var angle = MathF.PI * (u * 1.16f - 0.08f);
                var rib = 1 + 0.05f * MathF.Abs(MathF.Sin(u * 7 * MathF.PI));
                return new(MathF.Cos(angle) * 0.5f * v * rib, (isLid ? 1 : -1) * 0.13f * (1 - v * v), MathF.Sin(angle) * 0.62f * v * rib - 0.3f);
            }, (u, _) => (int)(u * 14) % 2 == 0 ? shell : shell.Times(1.06f), Vector3.UnitY, bothSides: true);
        }
        mesh.At(0, 0.2f, 0.02f).Glow(220).Ball(0.16f, 16, 11, Foam);
    }

    public static void FreeDoor(MeshBuilder mesh)
    {
        mesh.Block(0.86f, 0.08f, 0.34f, 0.025f, Stone);
        foreach (var side in Sides) mesh.At(side * 0.34f, 0.06f, 0).Block(0.13f, 0.98f, 0.2f, 0.025f, Stone);
        mesh.At(0, 1, 0).Block(0.86f, 0.14f, 0.24f, 0.03f, Stone.Times(1.05f));
        mesh.At(0, 0.06f, 0).Block(0.57f, 0.95f, 0.08f, 0.015f, Red);
        mesh.At(0, 0.06f, 0.045f).Box(0.012f, 0.94f, 0.01f, DarkRed);
        foreach (var side in Sides) mesh.At(side * 0.1f, 0.52f, 0.06f).Ring(0.05f, 0.014f, Gold);
        mesh.At(0.06f, 0.085f, 0.26f).Ball(0.3f, 0.014f, 0.14f, 14, 4, Shallow);
    }

    public static void HalfStar(MeshBuilder mesh)
    {
        Vector2 Point(int i) => new Vector2(MathF.Sin(i * MathF.PI / 5), MathF.Cos(i * MathF.PI / 5)) * (i % 2 == 0 ? 0.5f : 0.22f);
        var star = mesh.At(-0.05f, 0.5f, 0).TurnZ(-14);
        star.Glow(180).Extrude([Point(0), Point(1), Point(2), Point(3), Point(4), Point(5), new(0.06f, -0.1f), new(-0.04f, 0.04f), new(0.05f, 0.2f)], 0.18f, Gold, Cream, 0.04f);
        for (var i = 0; i < 3; i++) star.Glow(140).Tube(
            [new(-0.06f, 0.2f - i * 0.16f, 0), new(-0.3f, 0.26f - i * 0.16f, 0), new(-0.58f + i * 0.08f, 0.22f - i * 0.15f, 0)], 0.026f, 5, Cream.Mix(Gold, 0.4f),
            0.003f);
    }

    public static void MoonShadow(MeshBuilder mesh)
    {
        for (var i = 0; i < 3; i++) mesh.At(0, 0.02f + 0.012f * i, 0).Ring(0.52f - i * 0.09f, 0.014f, Shallow, isLying: true);
        mesh.At(0, 0.05f, 0).Glow(160).Lathe(24, [(0, 0), (0.3f, 0), (0.32f, 0.02f), (0.29f, 0.04f), (0, 0.045f)], Gold, Gold, Cream, Cream.Mix(Gold, 0.2f));
        foreach (var (x, z, size) in ((float, float, float)[])[(0.1f, -0.08f, 0.06f), (-0.12f, 0.05f, 0.045f), (0.05f, 0.15f, 0.035f)])
            mesh.At(x, 0.095f, z).Glow(90).Disc(size, 0, 10, Gold.Mix(Cream, 0.4f));
    }

    public static void Egg(MeshBuilder mesh)
    {
        mesh.Ball(0.42f, 0.14f, 0.36f, 14, 7, DarkWood, DarkWood.Times(0.85f));
        mesh.At(0.24f, 0.06f, 0.1f).Ball(0.16f, 0.11f, 0.14f, 9, 6, DarkWood.Mix(Earth, 0.2f));
        mesh.At(0, 0.42f, 0).TurnZ(-7).Ball(0.27f, 0.36f, 0.27f, 18, 12, Shallow.Mix(Foam, 0.6f));
        mesh.At(-0.1f, 0.55f, 0.21f).Glow(220).Ball(0.045f, 0.06f, 0.02f, 9, 6, Foam);
    }

    public static void Anchor(MeshBuilder mesh)
    {
        mesh.At(0, 0.86f, 0).Ring(0.1f, 0.035f, Gold);
        mesh.Bar(new(0, 0.06f, 0), new(0, 0.78f, 0), 0.055f, 8, Gold);
        mesh.Bar(new(-0.24f, 0.64f, 0), new(0.24f, 0.64f, 0), 0.045f, 8, Gold);
        mesh.Tube(
            [.. Enumerable.Range(0, 11).Select(i => (i / 10f - 0.5f) * 2.4f).Select(angle => new Vector3(MathF.Sin(angle) * 0.42f, 0.44f - MathF.Cos(angle) * 0.4f, 0))],
            0.055f, 8, Gold);
        foreach (var side in Sides) mesh.At(side * 0.4f, 0.28f, 0).TurnZ(-side * 20).Cone(0.11f, 0.2f, 5, Gold.Times(1.05f));
        mesh.Tube(
            [new(0, 0.95f, 0.04f), new(0.16f, 0.82f, 0.1f), new(0.1f, 0.5f, 0.12f), new(0.3f, 0.25f, 0.16f), new(0.14f, 0.02f, 0.22f), new(-0.28f, 0.03f, 0.25f)], 0.03f,
            6, DarkStraw);
    }

    public static void CrystalBoard(MeshBuilder mesh)
    {
        var board = mesh.At(0, 0.1f, 0).TurnX(24);
        board.Glow(60).Block(0.9f, 0.08f, 0.9f, 0.02f, Shallow.Mix(Foam, 0.6f));
        for (var i = 0; i < 6; i++)
        {
            var offset = (i - 2.5f) * 0.15f;
            board.At(offset, 0.081f, 0).Box(0.01f, 0.004f, 0.78f, Foam);
            board.At(0, 0.081f, offset).Box(0.78f, 0.004f, 0.01f, Foam);
        }
        foreach (var (x, z, colour) in ((float, float, Colour)[])[(-0.22f, 0.22f, Red), (0.08f, 0.08f, Red), (0.23f, -0.22f, Ink), (-0.07f, -0.22f, Ink)])
            board.At(x, 0.08f, z).Cylinder(0.08f, 0.08f, 0.06f, 14, colour, colour.Mix(Cream, 0.15f), 0.015f);
    }

    public static void PieceOfSky(MeshBuilder mesh)
    {
        var blue = Cloth.Mix(Shallow, 0.5f);
        for (var i = 0; i < 4; i++) mesh.At(0.015f * (i % 2), i * 0.075f, -0.01f * i).Block(0.8f - i * 0.03f, 0.08f, 0.58f - i * 0.02f, 0.035f, blue.Times(0.94f + i * 0.03f));
        foreach (var (x, z, size) in ((float, float, float)[])[(-0.2f, 0.1f, 0.11f), (-0.1f, 0.06f, 0.08f), (0.22f, -0.1f, 0.1f), (0.13f, -0.13f, 0.07f)])
            mesh.At(x, 0.305f, z).Glow(60).Ball(size, 0.025f, size * 0.6f, 10, 5, Foam);
        mesh.At(0.04f, 0.08f, 0).Block(0.07f, 0.25f, 0.62f, 0.01f, Gold);
        mesh.At(0, 0.16f, 0).Block(0.83f, 0.07f, 0.06f, 0.01f, Gold);
        foreach (var side in Sides) mesh.At(0.04f + side * 0.08f, 0.35f, 0).TurnZ(side * 35).Ball(0.09f, 0.04f, 0.05f, 8, 5, Gold);
    }

    /// <summary>Rings that shrink along a spiral.</summary>
    static void Shell(MeshBuilder mesh)
    {
        const int Turns = 9;
        for (var i = 0; i < Turns; i++)
        {
            var share = i / (float)Turns;
            var size = 0.34f * (1 - share);
            mesh.At(-0.16f + share * 0.78f, 0.3f + share * 0.22f, 0).TurnZ(-72).Ball(size, 0.12f * (1 - share * 0.6f), size, 14, 7, i % 2 == 0 ? Pink : Cream);
        }
        mesh.At(-0.28f, 0.24f, 0.12f, -20).Ball(0.1f, 0.2f, 0.16f, 12, 8, Pink.Mix(Red, 0.2f));
    }
}
