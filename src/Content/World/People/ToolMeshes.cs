using Content.World.Kit;
using static Content.World.Kit.Palette;

namespace Content.World.People;

/// <summary>What people hold in their hands.</summary>
static class ToolMeshes
{
    public static void DipNet(MeshBuilder mesh)
    {
        mesh.Bar(new(0, .05f, -.35f), new(0, 0, .55f), .013f, 5, LightWood);
        var hoop = mesh.At(0, -.01f, .68f);
        hoop.Tube([.. Enumerable.Range(0, 13).Select(i => i * MathF.Tau / 12).Select(angle => new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * .14f)], .012f, 5, Wood);
        Colour net = Turquoise.Mix(Cream, .55f), light = Turquoise.Mix(Cream, .7f);
        hoop.Lathe(10, [(0, -.16f), (.07f, -.14f), (.115f, -.07f), (.135f, 0)], net, light, net);
        hoop.Lathe(10, [(.13f, 0), (.11f, -.07f), (.065f, -.13f), (0, -.15f)], Turquoise.Mix(Cream, .4f));
    }

    public static readonly Vector3 RodTip = new(0, -.07f, 1.1f);

    /// <summary>Length of the line, which is no part of the rod: it always hangs down.</summary>
    public const float LineLength = .55f;

    public static void Rod(MeshBuilder mesh)
    {
        mesh.Tube([new(0, 0, -.22f), new(0, 0, .3f), new(0, -.02f, .75f), RodTip], .016f, 5, LightWood, .005f);
        mesh.Bar(new(0, 0, -.22f), new(0, 0, .02f), .022f, 6, Red);
        mesh.At(0, -.03f, .08f).TurnZ(90).Cylinder(.035f, .035f, .04f, 8, Gold);
    }

    public static void Line(MeshBuilder mesh)
    {
        mesh.Bar(default, new(0, -LineLength, 0), .004f, 3, Foam);
        mesh.At(0, -LineLength, 0).Ball(.03f, .035f, .03f, 6, 4, Red, Foam);
    }

    public static void Shovel(MeshBuilder mesh)
    {
        mesh.Bar(new(0, 0, -.38f), new(0, 0, .42f), .016f, 5, LightWood);
        mesh.At(0, 0, .52f).TurnX(90).At(0, -.12f, 0).Block(.17f, .24f, .03f, .012f, DarkStone);
        mesh.Bar(new(-.06f, 0, -.38f), new(.06f, 0, -.38f), .016f, 5, Wood);
    }

    public static void WaterGun(MeshBuilder mesh)
    {
        mesh.At(0, -.03f, .05f).Block(.08f, .1f, .26f, .03f, Turquoise);
        mesh.Bar(new(0, .02f, .15f), new(0, .02f, .42f), .025f, 6, Gold);
        mesh.At(0, .07f, .02f).Ball(.055f, .05f, .075f, 7, 5, Orange);
        mesh.Bar(new(0, -.02f, -.02f), new(0, -.12f, -.05f), .02f, 5, Turquoise.Times(.8f));
    }

    public static void Oar(MeshBuilder mesh)
    {
        mesh.Bar(default, new(0, -.62f, 0), .014f, 5, LightWood);
        mesh.At(0, -.8f, 0).Block(.09f, .2f, .02f, .009f, Wood);
    }
}
