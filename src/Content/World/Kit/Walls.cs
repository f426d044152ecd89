using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.Kit;

/// <summary>Houses without their roof. The front looks to -z.</summary>
public static class Walls
{
    /// <summary>Plastered walls between wooden beams, with lit windows.</summary>
    /// <param name="windows">Windows on each side of the front's middle.</param>
    public static void House(this MeshBuilder mesh, float width, float height, float depth, Colour wall, Colour beams, bool hasDoor = true, int windows = 1)
    {
        mesh.Block(width, height, depth, .03f, wall);
        mesh.Block(width + .06f, .14f, depth + .06f, .03f, Stone);

        float right = width / 2, back = depth / 2;
        foreach (var (x, z) in Corners) mesh.At(x * right, 0, z * back).Block(.11f, height, .11f, .025f, beams);
        mesh.At(0, height - .12f, -back).Block(width, .1f, .09f, .02f, beams);
        mesh.At(0, height - .12f, back).Block(width, .1f, .09f, .02f, beams);
        mesh.At(-right, height - .12f, 0).Block(.09f, .1f, depth, .02f, beams);
        mesh.At(right, height - .12f, 0).Block(.09f, .1f, depth, .02f, beams);

        if (hasDoor) mesh.At(0, 0, -back - .01f).Door(beams);
        for (var i = 0; i < windows; i++)
            foreach (var side in Sides)
            {
                var x = side * (right - .32f - i * .45f);
                if (MathF.Abs(x) >= .35f) mesh.At(x, height * .42f, -back - .005f).Window(.34f, .34f, beams);
            }
        mesh.At(right + .005f, height * .42f, 0, -90).Window(.4f, .34f, beams);
        mesh.At(-right - .005f, height * .42f, 0, 90).Window(.4f, .34f, beams);
    }

    static void Door(this MeshBuilder mesh, Colour frame)
    {
        mesh.Block(.5f, .78f, .07f, .02f, frame);
        mesh.At(0, .04f, -.025f).Block(.4f, .68f, .05f, .015f, DarkRed);
        mesh.At(0, .04f, -.055f).Box(.015f, .68f, .01f, DarkWood);
        foreach (var side in Sides) mesh.At(side * .05f, .36f, -.06f).Ball(.02f, 5, 4, Gold);
    }

    public static void Window(this MeshBuilder mesh, float width, float height, Colour frame)
    {
        mesh.Block(width, height, .05f, .015f, frame);
        mesh.At(0, .04f, -.018f).Glow(70).Box(width - .08f, height - .08f, .03f, Gold);
        mesh.At(0, .03f, -.03f).Box(.022f, height - .06f, .02f, frame);
        mesh.At(0, height / 2 - .01f, -.03f).Box(width - .06f, .022f, .02f, frame);
    }
}
