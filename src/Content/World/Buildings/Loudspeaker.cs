using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.Buildings;

/// <summary>A horn as big as a house door: first on a pole, then on a tower, at last on a lighthouse.</summary>
static class Loudspeaker
{
    public static void Build(MeshBuilder mesh, int stage)
    {
        switch (stage)
        {
            case 0: Plot.Build(mesh, 1.7f, 1.5f, picture => Horn(picture.TurnY(60), .42f, Red, Gold)); break;
            case 1: Pole(mesh); break;
            case 2: Tower(mesh); break;
            default: Lighthouse(mesh, stage); break;
        }
    }

    static void Pole(MeshBuilder mesh)
    {
        mesh.Rock(.55f, .25f, .5f, Stone, 5);
        mesh.Post(.085f, 2, Wood);
        foreach (var side in Sides) mesh.Bar(new(side * .45f, 0, .12f), new(0, 1.1f, 0), .035f, 6, DarkWood);
        Horn(mesh.At(0, 2.05f, -.08f, 14).TurnX(8), 1.05f, DarkStone.Mix(Stone, .5f), Red);
        var box = mesh.At(.34f, 0, -.42f, -15);
        box.Block(.34f, .36f, .24f, .03f, Wood);
        box.At(0, .08f, -.12f).Box(.24f, .2f, .02f, Gold);
    }

    static void Tower(MeshBuilder mesh)
    {
        const float Height = 1.75f;
        mesh.Block(1.35f, .14f, 1.25f, .04f, Stone);
        foreach (var (x, z) in Corners) mesh.Bar(new(x * .5f, .1f, z * .46f), new(x * .28f, Height, z * .26f), .05f, 6, Wood);
        for (var storey = 0; storey < 3; storey++)
        {
            float low = .2f + storey * .5f, high = low + .45f;
            float lowX = .5f - .22f * low / Height, highX = .5f - .22f * high / Height;
            foreach (var side in Sides)
            {
                mesh.Bar(new(side * lowX, low, -lowX * .92f), new(-side * highX, high, -highX * .92f), .025f, 5, LightWood);
                mesh.Bar(new(side * lowX, low, lowX * .92f), new(side * highX, high, -highX * .92f), .02f, 5, LightWood);
            }
        }
        var platform = mesh.At(0, Height, 0);
        Platform(platform, LightWood, LightWood, Wood);
        Horn(platform.At(0, .62f, -.2f, 16), 1.25f, Red, Gold);
        Horn(platform.At(0, .62f, .12f, 120), .8f, Red, Gold);
    }

    static void Lighthouse(MeshBuilder mesh, int stage)
    {
        const float Height = 2.05f;
        var stripe = stage == 3 ? Red : Turquoise;
        mesh.Lathe(10, [(.72f, 0), (.72f, .16f), (.6f, .2f)], Stone, Stone.Times(1.1f));
        mesh.Lathe(10, [(.52f, .16f), (.46f, .8f), (.4f, 1.5f), (.36f, Height)], Cream, stripe, Cream);
        mesh.At(0, .18f, -.5f).Block(.32f, .55f, .12f, .03f, DarkRed);
        mesh.At(0, .73f, -.5f).Block(.42f, .07f, .2f, .02f, Gold);
        mesh.At(0, 1.06f, -.43f).Window(.22f, .26f, Gold);

        var platform = mesh.At(0, Height, 0);
        Platform(platform, Gold, Cream, Gold);
        Horn(platform.At(0, .78f, -.2f, 16).Glow(25), 1.6f, Gold, Red);
        Horn(platform.At(0, .66f, .08f, 105), .85f, Gold, Red);
        Horn(platform.At(0, .66f, .08f, -85), .85f, Gold, Red);
        if (stage > 3)
            for (var i = 0; i < 6; i++)
            {
                var angle = i * MathF.Tau / 6 + .3f;
                platform.At(MathF.Cos(angle) * .64f, -.04f, MathF.Sin(angle) * .64f).Lantern(.75f);
            }

        var mast = platform.At(0, 1.3f, .08f);
        mast.Bar(new(0, -.3f, 0), new(0, .55f, 0), .022f, 5, DarkStone);
        mast.Sway(50).Sheet(new(0, .55f, 0), new(0, .25f, 0), new(.42f, .3f, -.03f), new(.42f, .5f, -.03f), Red);
    }

    /// <summary>A round platform with a railing and the post that carries the horns.</summary>
    static void Platform(MeshBuilder mesh, Colour rim, Colour floor, Colour posts)
    {
        mesh.Lathe(12, [(.3f, -.08f), (.62f, 0), (.62f, .09f), (0, .1f)], DarkWood, rim, floor);
        for (var i = 0; i < 12; i++)
        {
            var angle = i * MathF.Tau / 12;
            mesh.At(MathF.Cos(angle) * .57f, .08f, MathF.Sin(angle) * .57f).Post(.022f, .24f, posts);
        }
        mesh.Lathe(12, [(.55f, .3f), (.59f, .3f), (.59f, .34f), (.55f, .34f), (.55f, .3f)], rim);
        mesh.Post(.07f, .75f, DarkWood);
    }

    /// <summary>A horn with its mouth to -z.</summary>
    static void Horn(MeshBuilder mesh, float size, Colour outside, Colour rim)
    {
        var horn = mesh.TurnX(-90).Scale(size);
        var motor = Ink.Mix(DarkStone, .3f);
        horn.Lathe(22, [(0, -.52f), (.12f, -.52f), (.13f, -.34f), (.1f, -.3f), (.12f, -.1f), (.18f, .12f), (.3f, .32f), (.5f, .48f)], motor, motor, outside.Times(.8f), outside);
        horn.Lathe(22, [(.49f, .465f), (.535f, .47f), (.535f, .515f), (.475f, .52f)], rim);
        horn.Lathe(22, [(.485f, .5f), (.29f, .33f), (.17f, .13f), (.1f, -.05f), (0, -.06f)], Cream, Cream.Times(.88f), Cream.Times(.7f), Ink);
        horn.At(0, -.04f, 0).Lathe(12, [(0, -.02f), (.085f, 0), (.07f, .2f), (0, .26f)], rim);
    }
}
