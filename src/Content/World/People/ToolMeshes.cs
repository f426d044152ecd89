using static Content.World.Kit.Palette;

namespace Content.World.People;

/// <summary>Builds the tools of the village's fishers. Each has its grip at the origin.</summary>
static class ToolMeshes
{
    public static void BuildDipNet(MeshBuilder mesh)
    {
        mesh.Bar(new(0, 0.05f, -0.35f), new(0, 0, 0.55f), radius: 0.013f, segments: 5, LightWood); // pole
        var hoop = mesh.At(0, -0.01f, 0.68f);
        hoop.Tube([.. Enumerable.Range(0, 13).Select(i => HoopAt(i * MathF.Tau / 12))], radius: 0.012f, segments: 5, Wood);

        // outside and inside of the net
        Colour net = Turquoise.Mix(Cream, 0.55f), light = Turquoise.Mix(Cream, 0.7f);
        hoop.Lathe(segments: 10, profile: [(0, -0.16f), (0.07f, -0.14f), (0.115f, -0.07f), (0.135f, 0)], net, light, net);
        hoop.Lathe(segments: 10, profile: [(0.13f, 0), (0.11f, -0.07f), (0.065f, -0.13f), (0, -0.15f)], Turquoise.Mix(Cream, 0.4f));

        static Vector3 HoopAt(float angle) => new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * 0.14f;
    }

    public static readonly Vector3 RodTip = new(0, -0.07f, 1.1f);

    /// <summary>
    /// Radius of the fishing line and the tip of the rod. It makes them one pixel wide: anything thinner flickers, because it falls between
    /// the pixels in most frames.
    /// </summary>
    const float ThinnestRadius = 0.013f;

    /// <summary>Length of the fishing line. It is a separate mesh, because it hangs straight down however the rod is held.</summary>
    public const float LineLength = 0.55f;

    public static void BuildRod(MeshBuilder mesh)
    {
        Vector3[] rod = [new(0, 0, -0.22f), new(0, 0, 0.3f), new(0, -0.02f, 0.75f), RodTip];
        mesh.Tube(rod, radius: 0.016f, segments: 5, LightWood, endRadius: ThinnestRadius);
        mesh.Bar(new(0, 0, -0.22f), new(0, 0, 0.02f), radius: 0.022f, segments: 6, Red); // handle
        mesh.At(0, -0.03f, 0.08f).TurnZ(90).Cylinder(0.035f, 0.035f, height: 0.04f, segments: 8, Gold); // reel
    }

    /// <summary>Builds the fishing line with its float.</summary>
    public static void BuildLine(MeshBuilder mesh)
    {
        mesh.Bar(default, new(0, -LineLength, 0), ThinnestRadius, segments: 5, Foam); // fewer would look narrower from some sides
        mesh.At(0, -LineLength, 0).Ball(0.03f, 0.035f, 0.03f, segments: 6, rows: 4, Red, below: Foam);
    }

    public static void BuildShovel(MeshBuilder mesh)
    {
        mesh.Bar(new(0, 0, -0.38f), new(0, 0, 0.42f), radius: 0.016f, segments: 5, LightWood); // pole
        mesh.At(0, 0, 0.52f).TurnX(90).At(0, -0.12f, 0).Block(0.17f, height: 0.24f, 0.03f, bevel: 0.012f, DarkStone); // blade
        mesh.Bar(new(-0.06f, 0, -0.38f), new(0.06f, 0, -0.38f), radius: 0.016f, segments: 5, Wood); // handle
    }

    public static void BuildWaterGun(MeshBuilder mesh)
    {
        mesh.At(0, -0.03f, 0.05f).Block(0.08f, height: 0.1f, 0.26f, bevel: 0.03f, Turquoise); // body
        mesh.Bar(new(0, 0.02f, 0.15f), new(0, 0.02f, 0.42f), radius: 0.025f, segments: 6, Gold); // barrel
        mesh.At(0, 0.07f, 0.02f).Ball(0.055f, 0.05f, 0.075f, segments: 7, rows: 5, Orange); // water tank
        mesh.Bar(new(0, -0.02f, -0.02f), new(0, -0.12f, -0.05f), radius: 0.02f, segments: 5, Turquoise.Times(0.8f)); // grip
    }

    public static void BuildOar(MeshBuilder mesh)
    {
        mesh.Bar(default, new(0, -0.62f, 0), radius: 0.014f, segments: 5, LightWood); // pole
        mesh.At(0, -0.8f, 0).Block(0.09f, height: 0.2f, 0.02f, bevel: 0.009f, Wood); // blade
    }
}
