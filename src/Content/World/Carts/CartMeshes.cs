using static Content.World.Kit.Palette;

namespace Content.World.Carts;

/// <summary>What the carriers carry: first a shoulder pole, then carts pushed to +z.</summary>
static class CartMeshes
{
    public static void Cart(MeshBuilder mesh, int stage)
    {
        switch (stage)
        {
            case 1: ShoulderPole(mesh); break;
            case 2: WoodenCart(mesh.At(0, 0.2f, 0.3f)); break;
            default:
                MetalCart(mesh.At(0, 0.17f, 0.27f), stage == 3 ? Turquoise : Red.Mix(Orange, 0.25f));
                Pennant(mesh.At(0.24f, 0.4f, 0.52f), Red);
                if (stage > 3) Pennant(mesh.At(-0.24f, 0.4f, 0.52f), Gold);
                break;
        }
    }

    static void ShoulderPole(MeshBuilder mesh)
    {
        mesh.Tube([.. Enumerable.Range(0, 9).Select(i => i / 4f - 1).Select(t => new Vector3(0.06f, 0.52f - 0.06f * t * t, t * 0.42f))], 0.016f, 5, LightWood);
        foreach (var side in Sides)
        {
            var basket = mesh.At(0.06f, 0.14f, side * 0.4f);
            for (var i = 0; i < 3; i++)
            {
                var angle = i * 2.1f;
                basket.Bar(new(0, 0.33f, 0), new(MathF.Cos(angle) * 0.12f, 0.12f, MathF.Sin(angle) * 0.12f), 0.006f, 4, DarkStraw);
            }
            basket.Basket(0.14f, 0.15f, Straw);
        }
    }

    static void WoodenCart(MeshBuilder mesh)
    {
        mesh.Block(0.46f, 0.05f, 0.54f, 0.015f, Wood);
        foreach (var side in Sides)
        {
            mesh.At(side * 0.22f, 0.05f, 0).Block(0.03f, 0.13f, 0.54f, 0.01f, LightWood);
            mesh.At(0, 0.05f, side * 0.255f).Block(0.46f, 0.13f, 0.03f, 0.01f, LightWood);
            mesh.Bar(new(side * 0.19f, 0.03f, -0.2f), new(side * 0.15f, 0.12f, -0.56f), 0.017f, 5, DarkWood);
        }
    }

    static void MetalCart(MeshBuilder mesh, Colour paint)
    {
        mesh.Block(0.5f, 0.05f, 0.56f, 0.02f, paint.Times(0.8f));
        foreach (var side in Sides)
        {
            mesh.At(side * 0.24f, 0.04f, 0).Block(0.035f, 0.2f, 0.56f, 0.014f, paint);
            mesh.At(0, 0.04f, side * 0.265f).Block(0.5f, 0.2f, 0.035f, 0.014f, paint);
            mesh.Bar(new(side * 0.22f, 0.2f, -0.25f), new(side * 0.17f, 0.27f, -0.5f), 0.016f, 5, DarkStone);
        }
        mesh.Bar(new(-0.17f, 0.27f, -0.5f), new(0.17f, 0.27f, -0.5f), 0.018f, 5, Ink);
        mesh.At(0, 0.05f, 0.285f).Block(0.24f, 0.12f, 0.02f, 0.008f, Cream);
    }

    static void Pennant(MeshBuilder mesh, Colour colour)
    {
        mesh.Bar(default, new(0, 0.34f, 0), 0.01f, 4, Gold);
        foreach (var side in Sides) mesh.Sway(50).Triangle(new(0, 0.34f, 0), new(0, 0.2f, 0), new(0, 0.27f, -0.18f), colour, new(side, 0, 0));
    }

    /// <summary>A wheel on the x axis.</summary>
    public static void Wheel(MeshBuilder mesh, bool isWooden)
    {
        var lying = mesh.TurnZ(90);
        if (isWooden)
        {
            lying.Lathe(11, [(0.125f, -0.02f), (0.155f, -0.02f), (0.155f, 0.02f), (0.125f, 0.02f), (0.125f, -0.02f)], DarkWood);
            lying.Cylinder(0.035f, 0.035f, 0.03f, 7, DarkWood);
            for (var spoke = 0; spoke < 4; spoke++) mesh.TurnX(spoke * 45).At(0, -0.13f, 0).Box(0.02f, 0.26f, 0.025f, Wood);
            return;
        }
        lying.Lathe(11, [(0.09f, -0.028f), (0.13f, -0.03f), (0.145f, 0), (0.13f, 0.03f), (0.09f, 0.028f)], Ink);
        var hub = lying.At(0, -0.026f, 0);
        hub.Cylinder(0.09f, 0.09f, 0.052f, 10, Gold);
        hub.Disc(0.09f, 0, 10, Gold, seenFromBelow: true);
    }
}
