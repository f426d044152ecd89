using static Content.World.Kit.Palette;

namespace Content.World.Kit;

/// <summary>Houses without roofs. The front faces -z.</summary>
public static class Walls
{
    /// <summary>Adds plastered walls between wooden beams, with lit windows at the front and on both sides.</summary>
    /// <param name="windows">number of windows on each side of the front's centre; those too close to the centre are left out</param>
    public static void House(
        this MeshBuilder mesh, float width, float height, float depth, Colour wall, Colour beams, bool hasDoor = true, int windows = 1)
    {
        mesh.Block(width, height, depth, bevel: 0.03f, wall);
        mesh.Block(width + 0.06f, height: 0.14f, depth + 0.06f, bevel: 0.03f, Stone); // foundation

        // beams at the corners and below the roof
        float right = width / 2, back = depth / 2;
        foreach (var (x, z) in Corners) mesh.At(x * right, 0, z * back).Block(0.11f, height, 0.11f, bevel: 0.025f, beams);
        mesh.At(0, height - 0.12f, -back).Block(width, height: 0.1f, 0.09f, bevel: 0.02f, beams);
        mesh.At(0, height - 0.12f, back).Block(width, height: 0.1f, 0.09f, bevel: 0.02f, beams);
        mesh.At(-right, height - 0.12f, 0).Block(0.09f, height: 0.1f, depth, bevel: 0.02f, beams);
        mesh.At(right, height - 0.12f, 0).Block(0.09f, height: 0.1f, depth, bevel: 0.02f, beams);

        // door and windows at the front, then one window on each side of the house
        if (hasDoor) mesh.At(0, 0, -back - 0.01f).Door(beams);
        for (var i = 0; i < windows; i++)
            foreach (var side in Sides)
            {
                var x = side * (right - 0.32f - i * 0.45f);
                var isBesideDoor = MathF.Abs(x) >= 0.35f;
                if (isBesideDoor) mesh.At(x, height * 0.42f, -back - 0.005f).Window(0.34f, 0.34f, beams);
            }
        mesh.At(right + 0.005f, height * 0.42f, 0, yaw: -90).Window(0.4f, 0.34f, beams);
        mesh.At(-right - 0.005f, height * 0.42f, 0, yaw: 90).Window(0.4f, 0.34f, beams);
    }

    static void Door(this MeshBuilder mesh, Colour frame)
    {
        mesh.Block(0.5f, height: 0.78f, 0.07f, bevel: 0.02f, frame);
        mesh.At(0, 0.04f, -0.025f).Block(0.4f, height: 0.68f, 0.05f, bevel: 0.015f, DarkRed);
        mesh.At(0, 0.04f, -0.055f).Box(0.015f, height: 0.68f, 0.01f, DarkWood); // gap between the two leaves of the door
        foreach (var side in Sides) mesh.At(side * 0.05f, 0.36f, -0.06f).Ball(0.02f, segments: 5, rows: 4, Gold); // knobs
    }

    public static void Window(this MeshBuilder mesh, float width, float height, Colour frame)
    {
        mesh.Block(width, height, 0.05f, bevel: 0.015f, frame);
        mesh.At(0, 0.04f, -0.018f).Glow(70).Box(width - 0.08f, height: height - 0.08f, 0.03f, Gold); // pane
        mesh.At(0, 0.03f, -0.03f).Box(0.022f, height: height - 0.06f, 0.02f, frame); // crossbars
        mesh.At(0, height / 2 - 0.01f, -0.03f).Box(width - 0.06f, height: 0.022f, 0.02f, frame);
    }
}
