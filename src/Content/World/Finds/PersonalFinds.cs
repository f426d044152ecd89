using static Content.World.Kit.Palette;

namespace Content.World.Finds;

/// <summary>Letters, toys and treasures that somebody once held dear. Each is about one unit large and looks to +z.</summary>
static class PersonalFinds
{
    public enum BootDetail { Fish, Patch, Flower, Ribbon }

    public static void Boot(MeshBuilder mesh, BootDetail detail)
    {
        var colour = detail == BootDetail.Ribbon ? Gold.Mix(Cream, 0.25f) : Gold;
        if (detail == BootDetail.Ribbon) mesh = mesh.Scale(-0.8f, 0.8f, 0.8f).Glow(60);
        mesh.At(0, 0, 0.1f).Block(0.36f, 0.07f, 0.74f, 0.03f, Ink);
        mesh.At(0, 0.07f, 0.2f).Ball(0.19f, 0.19f, 0.3f, 16, 10, colour);
        mesh.At(0, 0.05f, -0.08f).Lathe(
            16, [(0.17f, 0), (0.18f, 0.2f), (0.19f, 0.62f), (0.21f, 0.66f), (0.21f, 0.72f), (0.17f, 0.72f), (0.16f, 0.5f), (0, 0.48f)], colour, colour,
            colour.Times(1.08f), colour.Times(1.08f), colour, DarkStraw, DarkStraw);
        switch (detail)
        {
            case BootDetail.Fish:
                mesh.At(0, 0.76f, -0.08f).TurnX(-70).Ball(0.09f, 0.08f, 0.17f, 10, 7, Orange, Cream);
                foreach (var side in Sides) mesh.At(side * 0.075f, 0.82f, -0.03f).Ball(0.03f, 7, 5, Colour.White);
                foreach (var side in Sides) mesh.At(side * 0.095f, 0.825f, -0.02f).Ball(0.017f, 6, 4, Ink);
                break;
            case BootDetail.Patch:
                mesh.At(0.03f, 0.22f, 0.3f, 15).TurnX(28).Block(0.16f, 0.03f, 0.14f, 0.01f, Turquoise);
                break;
            case BootDetail.Flower:
                mesh.At(0, 0.5f, -0.08f).Scale(3.2f).Flower(1, Pink);
                break;
            case BootDetail.Ribbon:
                foreach (var side in Sides) mesh.At(side * 0.09f, 0.55f, 0.13f).TurnZ(side * 20).Ball(0.09f, 0.05f, 0.03f, 8, 5, Red);
                break;
        }
    }

    /// <summary>An open folder with a red seal, still a little wet.</summary>
    public static void Certificate(MeshBuilder mesh)
    {
        mesh.At(0, 0.03f, 0.08f).Ball(0.62f, 0.06f, 0.34f, 16, 6, Foam, Shallow);
        foreach (var side in Sides)
        {
            var page = mesh.At(side * 0.3f, 0.1f, 0).TurnX(28).TurnZ(side * 8);
            page.Block(0.58f, 0.03f, 0.66f, 0.01f, Red);
            page.At(0, 0.03f, 0).Block(0.5f, 0.012f, 0.58f, 0.004f, Cream);
        }
        mesh.At(0.3f, 0.145f, 0.1f).TurnX(28).TurnZ(8).Cylinder(0.1f, 0.1f, 0.02f, 14, Gold);
        for (var i = 0; i < 4; i++) mesh.At(-0.3f, 0.17f + i * 0.045f, -0.02f - i * 0.085f).TurnX(28).Box(0.34f, 0.004f, 0.02f, DarkStone);
    }

    public static void Letter(MeshBuilder mesh)
    {
        var letter = mesh.At(0, 0.36f, 0).TurnX(-22);
        letter.At(0, -0.28f, 0).Block(0.9f, 0.56f, 0.03f, 0.01f, Cream);
        letter.At(0, 0.28f, 0.02f).Extrude([new(-0.44f, 0), new(0, -0.3f), new(0.44f, 0)], 0.012f, Cream.Times(0.94f));
        letter.At(-0.28f, 0.1f, 0.022f).Box(0.14f, 0.12f, 0.004f, Pink);
        letter.At(-0.28f, 0.115f, 0.025f).Box(0.11f, 0.09f, 0.004f, Cream);
        foreach (var side in Sides) letter.At(side * 0.03f, -0.01f, 0.035f).Ball(0.045f, 0.045f, 0.02f, 9, 6, Red);
        letter.At(0, -0.045f, 0.035f).TurnZ(45).Box(0.06f, 0.06f, 0.03f, Red);
        for (var i = 0; i < 6; i++) letter.At(-0.26f + i * 0.02f, -0.2f + i * 0.045f, 0.04f).Ball(0.025f, 0.03f, 0.02f, 6, 4, Cloth.Mix(Pink, 0.5f));
        letter.Bar(new(-0.3f, -0.3f, 0.035f), new(-0.15f, 0.06f, 0.035f), 0.008f, 4, Leaf);
    }

    public static void Gramophone(MeshBuilder mesh)
    {
        mesh.Block(0.66f, 0.24f, 0.6f, 0.03f, Wood);
        mesh.At(0, 0.24f, 0).Cylinder(0.25f, 0.25f, 0.03f, 20, Ink);
        mesh.At(0, 0.27f, 0).Cylinder(0.08f, 0.08f, 0.01f, 12, Red);
        mesh.Tube([new(0.24f, 0.27f, -0.2f), new(0.26f, 0.5f, -0.26f), new(0.16f, 0.62f, -0.2f)], 0.03f, 7, Gold);
        mesh.At(0.16f, 0.6f, -0.2f).TurnZ(24).TurnX(34).Glow(25).Cells(8, 5, (u, v) =>
        {
            var (sine, cosine) = MathF.SinCos(u * MathF.Tau);
            var radius = 0.03f + 0.42f * v * v * (1 + 0.07f * MathF.Abs(MathF.Sin(u * 8 * MathF.PI)));
            return new(cosine * radius, v * 0.5f, sine * radius);
        }, (u, _) => (int)(u * 8) % 2 == 0 ? Gold : Gold.Times(0.9f), point => new(point.X, -0.2f, point.Z));
        mesh.At(0.16f, 0.6f, -0.2f).TurnZ(24).TurnX(34).Lathe(16, [(0.43f, 0.49f), (0.16f, 0.3f), (0, 0.12f)], Gold.Times(0.8f), DarkStraw);
        mesh.At(0.35f, 0.1f, 0).TurnZ(-90).Cylinder(0.02f, 0.02f, 0.12f, 6, DarkStone);
    }

    public static void LongLifeLock(MeshBuilder mesh)
    {
        var silver = Foam.Mix(Tile, 0.3f);
        mesh.At(0, 0.72f, 0).Ring(0.36f, 0.024f, silver);
        var shape = mesh.At(0, 0.26f, 0);
        foreach (var (x, y, size) in ((float, float, float)[])[(-0.2f, 0.02f, 0.15f), (0.2f, 0.02f, 0.15f), (0, 0.1f, 0.17f), (-0.1f, -0.07f, 0.13f), (0.1f, -0.07f, 0.13f)])
            shape.At(x, y, -0.05f).TurnX(90).Cylinder(size, size, 0.1f, 16, silver, silver.Times(1.06f), 0.025f);
        shape.At(0, 0.02f, 0.06f).FishSign(0.36f, Red, 0.05f);
        for (var i = 0; i < 3; i++)
        {
            var bell = shape.At((i - 1) * 0.15f, -0.2f, 0);
            bell.Bar(default, new(0, -0.06f, 0), 0.008f, 4, Red);
            bell.At(0, -0.1f, 0).Ball(0.045f, 8, 6, Gold);
        }
    }

    public static void Abacus(MeshBuilder mesh)
    {
        const int Rods = 7;
        var frame = mesh.At(0, 0.36f, 0).TurnX(-18);
        foreach (var side in Sides)
        {
            frame.At(0, side * 0.3f - 0.035f, 0).Block(1.12f, 0.07f, 0.1f, 0.02f, Wood);
            frame.At(side * 0.53f, -0.32f, 0).Block(0.07f, 0.64f, 0.1f, 0.02f, Wood);
        }
        frame.At(0, 0.09f, 0).Block(1.04f, 0.035f, 0.07f, 0.01f, Wood);
        for (var rod = 0; rod < Rods; rod++)
        {
            var x = (rod - 3) * 0.145f;
            frame.Bar(new(x, -0.3f, 0), new(x, 0.3f, 0), 0.009f, 5, DarkWood);
            for (var bead = 0; bead < 5; bead++)
            {
                if (rod == 4 && bead == 2) continue;
                var y = bead == 4 ? 0.2f - 0.05f * (rod % 2) : -0.23f + bead * 0.075f + 0.02f * (rod % 3);
                frame.At(x, y, 0).Ball(0.062f, 0.034f, 0.062f, 9, 5, Gold);
            }
        }
        foreach (var (x, y, size) in ((float, float, float)[])[(0.36f, -0.31f, 0.03f), (0.33f, -0.275f, 0.014f), (0.36f, -0.265f, 0.014f), (0.39f, -0.275f, 0.014f)])
            frame.At(x, y, 0.052f).Ball(size, size, 0.006f, 7, 4, Orange);
    }

    /// <summary>One column of signs, held down by four pebbles.</summary>
    public static void FirstPage(MeshBuilder mesh)
    {
        var board = mesh.At(0, 0.1f, 0).TurnX(26);
        board.Block(0.84f, 0.06f, 1, 0.02f, Wood);
        board.At(0, 0.062f, 0).Glow(50).Block(0.66f, 0.015f, 0.84f, 0.005f, Cream.Mix(Straw, 0.25f));
        foreach (var (x, z) in Corners) board.At(x * 0.3f, 0.09f, z * 0.38f).Ball(0.065f, 0.04f, 0.055f, 9, 5, Stone);
        for (var i = 0; i < 6; i++)
        {
            var sign = board.At(0.14f, 0.081f, -0.27f + i * 0.1f);
            sign.Box(0.06f, 0.003f, 0.012f, Ink);
            sign.At(0.005f * (i % 3), 0, 0.02f).Box(0.014f, 0.003f, 0.045f, Ink);
            if (i % 2 == 0) sign.At(0, 0, 0.035f).Box(0.055f, 0.003f, 0.01f, Ink);
        }
        mesh.At(0, 0.5f, -0.52f).Glow(200).Ball(0.3f, 0.06f, 0.03f, 12, 6, Gold);
    }

    public static void BowTie(MeshBuilder mesh)
    {
        var tie = mesh.At(0, 0.4f, 0);
        foreach (var side in Sides)
        {
            tie.At(side * 0.08f, 0, 0).TurnZ(-side * 90).Lathe(14, [(0.09f, 0), (0.16f, 0.1f), (0.32f, 0.42f), (0.28f, 0.46f), (0, 0.43f)], Red, Red, Red.Times(1.05f), DarkRed);
            for (var i = 0; i < 7; i++) tie.At(side * (0.2f + i % 3 * 0.11f), (i % 4 - 1.5f) * 0.1f, 0.17f + 0.035f * (i % 3)).Ball(0.028f, 0.028f, 0.015f, 7, 4, Foam);
        }
        tie.Ball(0.11f, 0.13f, 0.13f, 12, 8, DarkRed);
    }

    public static void RentNote(MeshBuilder mesh)
    {
        mesh.At(0, 0.01f, 0, 12).Block(0.8f, 0.015f, 0.62f, 0.005f, Cream);
        for (var i = 0; i < 4; i++) mesh.At(-0.1f, 0.027f, -0.2f + i * 0.08f, 12).Box(0.42f, 0.003f, 0.016f, DarkStone);
        mesh.At(0.27f, 0.03f, 0.18f, 30).Ball(0.055f, 0.006f, 0.075f, 10, 4, Red);
        var nut = mesh.At(-0.2f, 0.19f, 0.1f, 20).TurnX(24);
        nut.Lathe(16, [(0, -0.19f), (0.13f, -0.16f), (0.2f, -0.05f), (0.215f, 0.03f), (0.17f, 0.035f), (0.1f, -0.08f), (0, -0.1f)], DarkWood, DarkWood, DarkWood, DarkWood, Foam, Foam);
    }

    public static void BambooChair(MeshBuilder mesh)
    {
        foreach (var side in Sides)
        {
            mesh.Tube([new(side * 0.27f, 0.62f, -0.55f), new(side * 0.27f, 0.2f, -0.12f), new(side * 0.27f, 0.22f, 0.45f)], 0.028f, 6, Straw);
            mesh.Bar(new(side * 0.27f, 0, -0.25f), new(side * 0.27f, 0.38f, -0.32f), 0.026f, 6, DarkStraw);
            mesh.Bar(new(side * 0.27f, 0, 0.35f), new(side * 0.27f, 0.36f, 0.3f), 0.026f, 6, DarkStraw);
            mesh.Bar(new(side * 0.3f, 0.37f, -0.35f), new(side * 0.3f, 0.35f, 0.35f), 0.03f, 6, Straw);
        }
        for (var i = 0; i < 13; i++)
        {
            var z = i / 12f * 0.95f - 0.5f;
            var y = z < -0.12f ? 0.2f + (-0.12f - z) * 0.97f : 0.21f;
            mesh.Bar(new(-0.27f, y, z), new(0.27f, y, z), 0.02f, 5, Straw.Times(i % 2 == 0 ? 1 : 0.93f));
        }
        mesh.At(0, 0.56f, -0.46f).TurnX(45).Block(0.42f, 0.09f, 0.2f, 0.035f, Cream);
        mesh.At(0.38f, 0.2f, 0.1f).TurnZ(-14).TurnY(70).Extrude(
            [.. Enumerable.Range(0, 9).Select(i => (i / 8f - 0.5f) * 2.4f).Select(angle => new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * 0.2f), new(0, -0.05f)],
            0.02f, Straw, DarkStraw, 0.005f);
    }

    public static void WishTag(MeshBuilder mesh)
    {
        var tag = mesh.At(0, 0.42f, 0).TurnZ(-6);
        tag.Extrude([new(-0.24f, 0.3f), new(-0.14f, 0.4f), new(0.14f, 0.4f), new(0.24f, 0.3f), new(0.24f, -0.4f), new(-0.24f, -0.4f)], 0.07f, LightWood, Wood, 0.02f);
        tag.At(0, 0.3f, 0.04f).TurnX(90).Cylinder(0.035f, 0.035f, 0.01f, 9, Ink);
        for (var i = 0; i < 4; i++)
        {
            tag.At(0, 0.12f - i * 0.13f, 0.038f).Box(0.16f, 0.016f, 0.004f, Ink);
            tag.At(0.02f * (i % 2), 0.1f - i * 0.13f, 0.038f).Box(0.02f, 0.07f, 0.004f, Ink);
        }
        tag.Tube([new(0, 0.3f, 0.05f), new(0.05f, 0.48f, 0.03f), new(-0.02f, 0.6f, 0)], 0.02f, 5, Red);
        tag.At(0, 0.52f, 0.02f).Ball(0.05f, 8, 6, Red);
    }

    public static void CoinJar(MeshBuilder mesh)
    {
        for (var i = 0; i < 30; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var distance = 0.2f * MathF.Sqrt(i * 0.618f % 1);
            mesh.At(cosine * distance, 0.08f + i * 0.014f, sine * distance).TurnX(i * 37 % 60 - 30).Glow(60).Cylinder(0.075f, 0.075f, 0.02f, 10, Gold);
        }
        // the glass is a few lines of light, so that one sees what is in it
        foreach (var y in (float[])[0.02f, 0.3f, 0.56f]) mesh.At(0, y, 0).Ring(y == 0.3f ? 0.31f : 0.28f, 0.014f, Shallow, isLying: true);
        for (var i = 0; i < 8; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 8);
            mesh.Tube([new(cosine * 0.28f, 0.02f, sine * 0.28f), new(cosine * 0.31f, 0.3f, sine * 0.31f), new(cosine * 0.28f, 0.56f, sine * 0.28f)], 0.008f, 4, Shallow.Mix(Foam, 0.5f));
        }
        mesh.At(0, 0.57f, 0).Cylinder(0.25f, 0.25f, 0.09f, 16, Wood, Wood, 0.02f);
        mesh.At(0, 0.66f, 0).Lathe(14, [(0.3f, -0.12f), (0.25f, 0), (0.1f, 0.04f), (0, 0.05f)], Red);
    }

    /// <summary>Gold wheat and light in a little blue box: the other half is still asleep.</summary>
    public static void HalfDream(MeshBuilder mesh)
    {
        mesh.Block(0.62f, 0.34f, 0.46f, 0.03f, Cloth);
        mesh.At(0, 0.33f, 0).Glow(220).Box(0.52f, 0.015f, 0.36f, Gold);
        mesh.At(0, 0.34f, -0.23f).TurnX(-48).Block(0.66f, 0.05f, 0.5f, 0.02f, Cloth.Times(1.1f));
        for (var i = 0; i < 5; i++)
        {
            var ear = mesh.At((i - 2) * 0.1f, 0.33f, 0.02f * (i % 2)).TurnZ((2 - i) * 11);
            ear.Bar(default, new(0, 0.3f, 0), 0.009f, 4, Gold);
            for (var j = 0; j < 4; j++) ear.At(j % 2 * 0.03f - 0.015f, 0.22f + j * 0.045f, 0).Glow(120).Ball(0.022f, 0.035f, 0.022f, 6, 4, Gold);
        }
    }

    public static void OldFloat(MeshBuilder mesh)
    {
        mesh.At(0, 0.04f, 0).Ring(0.42f, 0.02f, Shallow, isLying: true);
        mesh.At(0, 0.03f, 0).Ring(0.28f, 0.016f, Foam, isLying: true);
        var body = mesh.At(0, 0.36f, 0).TurnZ(-12);
        body.Ball(0.2f, 0.24f, 0.2f, 16, 10, Red, Foam);
        body.At(0, 0.22f, 0).Cylinder(0.03f, 0.018f, 0.3f, 7, DarkWood);
        body.At(0, 0.52f, 0).Ball(0.04f, 7, 5, Orange);
        mesh.Tube([new(0, 0.13f, 0), new(0.06f, 0.04f, 0.02f), new(0.03f, -0.05f, 0.04f)], 0.008f, 4, DarkStone);
    }

    public static void Figurehead(MeshBuilder mesh)
    {
        foreach (var (x, z) in Corners) mesh.Bar(new(x * 0.16f, 0, z * 0.16f), new(x * 0.11f, 0.2f, z * 0.11f), 0.025f, 6, DarkWood);
        mesh.At(0, 0.18f, 0).Cylinder(0.2f, 0.2f, 0.05f, 14, Wood, Wood, 0.012f);
        mesh.At(0, 0.22f, 0).Lathe(
            14, [(0.19f, 0), (0.13f, 0.14f), (0.17f, 0.3f), (0.1f, 0.42f), (0.05f, 0.45f), (0, 0.46f)], Turquoise, Turquoise, Turquoise.Times(1.06f), LightWood,
            LightWood);
        mesh.At(0, 0.8f, 0).Ball(0.14f, 0.15f, 0.14f, 14, 10, LightWood);
        mesh.At(0, 0.85f, -0.035f).Ball(0.155f, 0.14f, 0.15f, 14, 9, Wood);
        mesh.At(0, 0.68f, -0.12f).Ball(0.1f, 0.18f, 0.07f, 10, 8, Wood);
        foreach (var side in Sides)
        {
            mesh.Tube([new(side * 0.16f, 0.54f, 0), new(side * 0.21f, 0.42f, 0.08f), new(-side * 0.05f, 0.44f, 0.19f)], 0.04f, 7, LightWood);
            mesh.At(side * 0.05f, 0.8f, 0.13f).Ball(0.016f, 0.022f, 0.01f, 6, 4, Ink);
        }
        mesh.At(0, 0.74f, 0.135f).Ball(0.022f, 0.01f, 0.01f, 6, 4, Red);
    }
}
