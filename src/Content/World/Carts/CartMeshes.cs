using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.Carts;

/// <summary>What the carriers carry: first a shoulder pole, then carts pushed to +z.</summary>
static class CartMeshes
{
    public static void Cart(MeshBuilder mesh, int stage)
    {
        switch (stage)
        {
            case 1: ShoulderPole(mesh); break;
            case 2: WoodenCart(mesh.At(0, .2f, .3f)); break;
            default:
                MetalCart(mesh.At(0, .17f, .27f), stage == 3 ? Turquoise : Red.Mix(Orange, .25f));
                Pennant(mesh.At(.24f, .4f, .52f), Red);
                if (stage > 3) Pennant(mesh.At(-.24f, .4f, .52f), Gold);
                break;
        }
    }

    static void ShoulderPole(MeshBuilder mesh)
    {
        mesh.Tube([.. Enumerable.Range(0, 9).Select(i => i / 4f - 1).Select(t => new Vector3(.06f, .52f - .06f * t * t, t * .42f))], .016f, 5, LightWood);
        foreach (var side in Sides)
        {
            var basket = mesh.At(.06f, .14f, side * .4f);
            for (var i = 0; i < 3; i++)
            {
                var angle = i * 2.1f;
                basket.Bar(new(0, .33f, 0), new(MathF.Cos(angle) * .12f, .12f, MathF.Sin(angle) * .12f), .006f, 4, DarkStraw);
            }
            basket.Basket(.14f, .15f, Straw);
        }
    }

    static void WoodenCart(MeshBuilder mesh)
    {
        mesh.Block(.46f, .05f, .54f, .015f, Wood);
        foreach (var side in Sides)
        {
            mesh.At(side * .22f, .05f, 0).Block(.03f, .13f, .54f, .01f, LightWood);
            mesh.At(0, .05f, side * .255f).Block(.46f, .13f, .03f, .01f, LightWood);
            mesh.Bar(new(side * .19f, .03f, -.2f), new(side * .15f, .12f, -.56f), .017f, 5, DarkWood);
        }
    }

    static void MetalCart(MeshBuilder mesh, Colour paint)
    {
        mesh.Block(.5f, .05f, .56f, .02f, paint.Times(.8f));
        foreach (var side in Sides)
        {
            mesh.At(side * .24f, .04f, 0).Block(.035f, .2f, .56f, .014f, paint);
            mesh.At(0, .04f, side * .265f).Block(.5f, .2f, .035f, .014f, paint);
            mesh.Bar(new(side * .22f, .2f, -.25f), new(side * .17f, .27f, -.5f), .016f, 5, DarkStone);
        }
        mesh.Bar(new(-.17f, .27f, -.5f), new(.17f, .27f, -.5f), .018f, 5, Ink);
        mesh.At(0, .05f, .285f).Block(.24f, .12f, .02f, .008f, Cream);
    }

    static void Pennant(MeshBuilder mesh, Colour colour)
    {
        mesh.Bar(default, new(0, .34f, 0), .01f, 4, Gold);
        foreach (var side in Sides) mesh.Sway(50).Triangle(new(0, .34f, 0), new(0, .2f, 0), new(0, .27f, -.18f), colour, new(side, 0, 0));
    }

    /// <summary>A wheel on the x axis.</summary>
    public static void Wheel(MeshBuilder mesh, bool isWooden)
    {
        var lying = mesh.TurnZ(90);
        if (isWooden)
        {
            lying.Lathe(11, [(.125f, -.02f), (.155f, -.02f), (.155f, .02f), (.125f, .02f), (.125f, -.02f)], DarkWood);
            lying.Cylinder(.035f, .035f, .03f, 7, DarkWood);
            for (var spoke = 0; spoke < 4; spoke++) mesh.TurnX(spoke * 45).At(0, -.13f, 0).Box(.02f, .26f, .025f, Wood);
            return;
        }
        lying.Lathe(11, [(.09f, -.028f), (.13f, -.03f), (.145f, 0), (.13f, .03f), (.09f, .028f)], Ink);
        var hub = lying.At(0, -.026f, 0);
        hub.Cylinder(.09f, .09f, .052f, 10, Gold);
        hub.Disc(.09f, 0, 10, Gold, seenFromBelow: true);
    }
}
