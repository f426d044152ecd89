using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.Animals;

/// <summary>Small life of the harbour, looking to +z.</summary>
static class AnimalMeshes
{
    public static void Gull(MeshBuilder mesh)
    {
        mesh.Ball(.05f, .045f, .14f, 7, 5, Foam);
        mesh.At(0, .03f, .13f).Ball(.04f, .038f, .045f, 6, 5, Foam);
        mesh.Bar(new(0, .025f, .16f), new(0, .015f, .225f), .014f, 4, Orange);
        mesh.Sheet(new(-.04f, 0, -.1f), new(.04f, 0, -.1f), new(.05f, 0, -.2f), new(-.05f, 0, -.2f), DarkStone);
    }

    /// <summary>A wing with its joint at the origin.</summary>
    public static void GullWing(MeshBuilder mesh, bool isLeft)
    {
        var side = isLeft ? -1 : 1;
        mesh.Sheet(new(0, 0, .06f), new(0, 0, -.06f), new(.2f * side, 0, -.06f), new(.2f * side, 0, .05f), Foam);
        mesh.Sheet(new(.2f * side, 0, .05f), new(.2f * side, 0, -.06f), new(.36f * side, 0, -.1f), new(.34f * side, 0, -.03f), DarkStone);
    }

    public static void Duck(MeshBuilder mesh)
    {
        mesh.Ball(.1f, .075f, .14f, 8, 6, Foam);
        mesh.At(0, .05f, -.14f).Ball(.04f, .035f, .05f, 6, 4, Foam);
        var head = mesh.At(0, .1f, .1f);
        head.Ball(.065f, 8, 6, Gold);
        head.Bar(new(0, -.01f, .05f), new(0, -.015f, .11f), .022f, 4, Orange);
        foreach (var side in Sides) head.At(side * .04f, .02f, .045f).Ball(.012f, .014f, .01f, 5, 4, Ink);
    }

    public static void Cat(MeshBuilder mesh)
    {
        mesh.At(0, .1f, 0).Ball(.085f, .085f, .13f, 8, 6, Orange, Foam);
        mesh.Tube([new(0, .1f, -.11f), new(.05f, .16f, -.2f), new(.06f, .27f, -.2f)], .024f, 5, Orange);
        var head = mesh.At(0, .22f, .1f);
        head.Ball(.088f, .078f, .08f, 9, 6, Orange, Foam);
        foreach (var side in Sides)
        {
            head.At(side * .05f, .055f, 0).Cone(.035f, .06f, 4, Orange);
            head.At(side * .035f, .01f, .072f).Ball(.013f, .016f, .01f, 5, 4, Ink);
        }
    }
}
