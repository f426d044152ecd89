using static Content.World.Kit.Palette;

namespace Content.World.People;

/// <summary>What people hold in their hands.</summary>
static class ToolMeshes
{
    public static void DipNet(MeshBuilder mesh)
    {
        mesh.Bar(new(0, 0.05f, -0.35f), new(0, 0, 0.55f), 0.013f, 5, LightWood);
        var hoop = mesh.At(0, -0.01f, 0.68f);
        hoop.Tube([.. Enumerable.Range(0, 13).Select(i => i * MathF.Tau / 12).Select(angle => new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * 0.14f)], 0.012f, 5, Wood);
        Colour net = Turquoise.Mix(Cream, 0.55f), light = Turquoise.Mix(Cream, 0.7f);
        hoop.Lathe(10, [(0, -0.16f), (0.07f, -0.14f), (0.115f, -0.07f), (0.135f, 0)], net, light, net);
        hoop.Lathe(10, [(0.13f, 0), (0.11f, -0.07f), (0.065f, -0.13f), (0, -0.15f)], Turquoise.Mix(Cream, 0.4f));
    }

    public static readonly Vector3 RodTip = new(0, -0.07f, 1.1f);

    /// <summary>Length of the line, which is no part of the rod: it always hangs down.</summary>
    public const float LineLength = 0.55f;

    public static void Rod(MeshBuilder mesh)
    {
        mesh.Tube([new(0, 0, -0.22f), new(0, 0, 0.3f), new(0, -0.02f, 0.75f), RodTip], 0.016f, 5, LightWood, 0.005f);
        mesh.Bar(new(0, 0, -0.22f), new(0, 0, 0.02f), 0.022f, 6, Red);
        mesh.At(0, -0.03f, 0.08f).TurnZ(90).Cylinder(0.035f, 0.035f, 0.04f, 8, Gold);
    }

    public static void Line(MeshBuilder mesh)
    {
        mesh.Bar(default, new(0, -LineLength, 0), 0.004f, 3, Foam);
        mesh.At(0, -LineLength, 0).Ball(0.03f, 0.035f, 0.03f, 6, 4, Red, Foam);
    }

    public static void Shovel(MeshBuilder mesh)
    {
        mesh.Bar(new(0, 0, -0.38f), new(0, 0, 0.42f), 0.016f, 5, LightWood);
        mesh.At(0, 0, 0.52f).TurnX(90).At(0, -0.12f, 0).Block(0.17f, 0.24f, 0.03f, 0.012f, DarkStone);
        mesh.Bar(new(-0.06f, 0, -0.38f), new(0.06f, 0, -0.38f), 0.016f, 5, Wood);
    }

    public static void WaterGun(MeshBuilder mesh)
    {
        mesh.At(0, -0.03f, 0.05f).Block(0.08f, 0.1f, 0.26f, 0.03f, Turquoise);
        mesh.Bar(new(0, 0.02f, 0.15f), new(0, 0.02f, 0.42f), 0.025f, 6, Gold);
        mesh.At(0, 0.07f, 0.02f).Ball(0.055f, 0.05f, 0.075f, 7, 5, Orange);
        mesh.Bar(new(0, -0.02f, -0.02f), new(0, -0.12f, -0.05f), 0.02f, 5, Turquoise.Times(0.8f));
    }

    public static void Oar(MeshBuilder mesh)
    {
        mesh.Bar(default, new(0, -0.62f, 0), 0.014f, 5, LightWood);
        mesh.At(0, -0.8f, 0).Block(0.09f, 0.2f, 0.02f, 0.009f, Wood);
    }
}
