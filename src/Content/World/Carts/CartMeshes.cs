using static Content.World.Kit.Palette;

namespace Content.World.Carts;

/// <summary>Meshes of the carriers' equipment: a shoulder pole at stage 1, then carts, which are pushed towards +z.</summary>
static class CartMeshes
{
    /// <summary>Builds the shoulder pole, or a cart without its wheels.</summary>
    public static void BuildCart(MeshBuilder mesh, int stage)
    {
        switch (stage)
        {
            case 1: BuildShoulderPole(mesh); break;
            case 2: BuildWoodenCart(mesh.At(0, 0.2f, 0.3f)); break;
            default:
                BuildMetalCart(mesh.At(0, 0.17f, 0.27f), stage == 3 ? Turquoise : Red.Mix(Orange, 0.25f));
                BuildPennant(mesh.At(0.24f, 0.4f, 0.52f), Red);
                if (stage > 3) BuildPennant(mesh.At(-0.24f, 0.4f, 0.52f), Gold);
                break;
        }
    }

    static void BuildShoulderPole(MeshBuilder mesh)
    {
        mesh.Tube([.. Enumerable.Range(0, 9).Select(i => PolePoint(along: i / 4f - 1))], radius: 0.016f, segments: 5, LightWood);
        foreach (var side in Sides)
        {
            var basket = mesh.At(0.06f, 0.14f, side * 0.4f);
            for (var i = 0; i < 3; i++) // strings, a third of a turn apart
            {
                var angle = i * 2.1f;
                var onRim = new Vector3(MathF.Cos(angle) * 0.12f, 0.12f, MathF.Sin(angle) * 0.12f);
                basket.Bar(new(0, 0.33f, 0), onRim, radius: 0.006f, segments: 4, DarkStraw);
            }
            basket.Basket(0.14f, height: 0.15f, Straw);
        }

        // from one end (-1) to the other (1); the baskets bend the pole down
        static Vector3 PolePoint(float along) => new(0.06f, 0.52f - 0.06f * along * along, along * 0.42f);
    }

    static void BuildWoodenCart(MeshBuilder mesh)
    {
        mesh.Block(0.46f, height: 0.05f, 0.54f, bevel: 0.015f, Wood); // floor
        foreach (var side in Sides) // boards around the load, and handles
        {
            mesh.At(side * 0.22f, 0.05f, 0).Block(0.03f, height: 0.13f, 0.54f, bevel: 0.01f, LightWood);
            mesh.At(0, 0.05f, side * 0.255f).Block(0.46f, height: 0.13f, 0.03f, bevel: 0.01f, LightWood);
            mesh.Bar(new(side * 0.19f, 0.03f, -0.2f), new(side * 0.15f, 0.12f, -0.56f), radius: 0.017f, segments: 5, DarkWood);
        }
    }

    static void BuildMetalCart(MeshBuilder mesh, Colour paint)
    {
        mesh.Block(0.5f, height: 0.05f, 0.56f, bevel: 0.02f, paint.Times(0.8f)); // floor
        foreach (var side in Sides) // sheets around the load, and the bars that hold the handle
        {
            mesh.At(side * 0.24f, 0.04f, 0).Block(0.035f, height: 0.2f, 0.56f, bevel: 0.014f, paint);
            mesh.At(0, 0.04f, side * 0.265f).Block(0.5f, height: 0.2f, 0.035f, bevel: 0.014f, paint);
            mesh.Bar(new(side * 0.22f, 0.2f, -0.25f), new(side * 0.17f, 0.27f, -0.5f), radius: 0.016f, segments: 5, DarkStone);
        }
        mesh.Bar(new(-0.17f, 0.27f, -0.5f), new(0.17f, 0.27f, -0.5f), radius: 0.018f, segments: 5, Ink); // handle
        mesh.At(0, 0.05f, 0.285f).Block(0.24f, height: 0.12f, 0.02f, bevel: 0.008f, Cream); // plate at the front
    }

    static void BuildPennant(MeshBuilder mesh, Colour colour)
    {
        mesh.Bar(default, new(0, 0.34f, 0), radius: 0.01f, segments: 4, Gold);
        foreach (var side in Sides)
            mesh.Sway(50).Triangle(new(0, 0.34f, 0), new(0, 0.2f, 0), new(0, 0.27f, -0.18f), colour, facing: new(side, 0, 0));
    }

    /// <summary>A wheel that turns around the x axis.</summary>
    public static void BuildWheel(MeshBuilder mesh, bool isWooden)
    {
        var wheel = mesh.TurnZ(90); // its y axis is the axle
        if (isWooden)
        {
            // rim, hub and spokes
            wheel.Lathe(
                segments: 11, profile: [(0.125f, -0.02f), (0.155f, -0.02f), (0.155f, 0.02f), (0.125f, 0.02f), (0.125f, -0.02f)], DarkWood);
            wheel.Cylinder(0.035f, 0.035f, height: 0.03f, segments: 7, DarkWood);
            for (var spoke = 0; spoke < 4; spoke++) mesh.TurnX(spoke * 45).At(0, -0.13f, 0).Box(0.02f, height: 0.26f, 0.025f, Wood);
            return;
        }
        wheel.Lathe(segments: 11, profile: [(0.09f, -0.028f), (0.13f, -0.03f), (0.145f, 0), (0.13f, 0.03f), (0.09f, 0.028f)], Ink); // tyre
        var hub = wheel.At(0, -0.026f, 0);
        hub.Cylinder(0.09f, 0.09f, height: 0.052f, segments: 10, Gold);
        hub.Disc(0.09f, height: 0, segments: 10, Gold, seenFromBelow: true);
    }
}
