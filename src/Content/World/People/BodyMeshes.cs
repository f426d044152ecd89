using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.People;

/// <summary>
/// The parts of a person: 0.95 high, two and a half heads, looking to +z. What wears an <see cref="Outfit"/> is white here
/// and gets its colour from the person's clothes.
/// </summary>
static class BodyMeshes
{
    static readonly Colour White = Colour.White;

    /// <summary>Hangs down from the hip.</summary>
    public static void Leg(MeshBuilder mesh)
    {
        mesh.Wear(Outfit.Trousers).Lathe(7, [(0, -.16f), (.052f, -.155f), (.06f, -.02f), (.05f, .03f)], White);
        mesh.At(0, -.2f, .02f).Block(.095f, .06f, .15f, .025f, DarkWood);
    }

    public static void Torso(MeshBuilder mesh)
    {
        mesh.Wear(Outfit.Trousers).Lathe(10, [(0, .17f), (.11f, .175f), (.125f, .25f)], White);
        mesh.Wear(Outfit.Top).Lathe(9, [(.15f, .225f), (.14f, .3f), (.115f, .42f), (.085f, .485f), (0, .5f)], White);
        mesh.Lathe(9, [(.149f, .27f), (.147f, .298f)], Gold);
        mesh.Sheet(new(-.045f, .485f, .085f), new(.045f, .485f, .085f), new(.018f, .39f, .132f), new(-.018f, .39f, .132f), Cream);
    }

    public static void TorsoWithApron(MeshBuilder mesh)
    {
        Torso(mesh);
        mesh.At(0, .24f, .07f).Block(.17f, .2f, .16f, .03f, Cream);
    }

    /// <summary>Hangs down from the shoulder.</summary>
    public static void Arm(MeshBuilder mesh)
    {
        mesh.Wear(Outfit.Top).Lathe(7, [(0, -.135f), (.056f, -.13f), (.05f, -.1f), (.045f, .015f), (0, .03f)], White.Times(.8f), White);
        mesh.At(0, -.165f, 0).Wear(Outfit.Skin).Ball(.046f, .05f, .046f, 7, 5, White);
    }

    public static void Head(MeshBuilder mesh, Headgear headgear)
    {
        Face(mesh);
        if (headgear == Headgear.Grandfather)
        {
            WhiteBeard(mesh);
            return;
        }
        mesh.At(0, .208f, -.022f).TurnX(-27).Wear(Outfit.Hair).Lathe(11, [(.2f, -.04f), (.205f, .05f), (.16f, .14f)], White);
        switch (headgear)
        {
            case Headgear.ConeHat: ConeHat(mesh); break;
            case Headgear.StrawHat: StrawHat(mesh.At(0, .29f, -.06f).TurnX(-24)); break;
            case Headgear.Cap: Cap(mesh.At(0, .275f, -.03f).TurnX(-22).Wear(Outfit.Hat)); break;
            case Headgear.Buns: Buns(mesh); break;
            case Headgear.Scarf: Scarf(mesh.Wear(Outfit.Hat)); break;
        }
    }

    static void Face(MeshBuilder mesh)
    {
        var skin = mesh.Wear(Outfit.Skin);
        skin.At(0, .19f, 0).Ball(.195f, .185f, .185f, 12, 8, White);
        foreach (var side in Sides) skin.At(side * .195f, .175f, 0).Ball(.03f, .045f, .035f, 5, 3, White);
        skin.At(0, .165f, .188f).Ball(.02f, .016f, .018f, 5, 3, White.Times(.93f));

        foreach (var side in Sides)
        {
            var eye = mesh.At(side * .078f, .212f, .163f).TurnX(-8);
            eye.Ball(.028f, .041f, .018f, 7, 3, Ink);
            eye.At(-.008f, .017f, .014f).Ball(.012f, .014f, .008f, 4, 2, White);
            mesh.At(side * .122f, .158f, .14f, side * 38).Ball(.028f, .018f, .008f, 6, 2, Pink.Mix(Red, .15f));
        }
        mesh.Tube([new(-.035f, .125f, .176f), new(-.014f, .112f, .183f), new(.014f, .112f, .183f), new(.035f, .125f, .176f)], .006f, 4, DarkRed);
    }

    static void WhiteBeard(MeshBuilder mesh)
    {
        mesh.At(0, .07f, .13f).Lathe(8, [(0, -.12f), (.035f, -.07f), (.07f, .02f)], Cream);
        foreach (var side in Sides) mesh.At(side * .075f, .255f, .165f).Ball(.04f, .014f, .015f, 6, 4, Cream);
        mesh.At(0, .2f, -.03f).TurnX(-25).Lathe(12, [(.2f, -.08f), (.2f, 0), (.15f, .06f)], Cream);
    }

    /// <summary>Leans far back: seen from above, a level hat would hide the face.</summary>
    static void ConeHat(MeshBuilder mesh)
    {
        var hat = mesh.At(0, .285f, -.055f).TurnX(-24);
        hat.Wear(Outfit.Hat).Lathe(12,
            [(0, .02f), (.3f, -.012f), (.315f, 0), (.21f, .075f), (.105f, .145f), (.02f, .2f), (0, .205f)],
            White.Times(.62f), White.Times(.8f), White.Times(.95f), White, White.Times(1.05f), White);
        hat.Lathe(12, [(.22f, .072f), (.198f, .088f)], DarkStraw);
        hat.Lathe(10, [(.115f, .143f), (.094f, .158f)], DarkStraw);
        foreach (var side in Sides) mesh.Bar(new(side * .17f, .26f, .06f), new(side * .05f, .025f, .13f), .007f, 4, Red);
    }

    static void StrawHat(MeshBuilder mesh)
    {
        mesh.Wear(Outfit.Hat).Lathe(12,
            [(0, -.01f), (.3f, -.025f), (.31f, -.008f), (.17f, .012f), (.165f, .09f), (.12f, .135f), (0, .145f)],
            White.Times(.62f), White.Times(.8f), White, White.Times(1.02f), White);
        mesh.Lathe(12, [(.178f, .008f), (.174f, .05f)], Red);
    }

    static void Cap(MeshBuilder mesh)
    {
        mesh.Lathe(12, [(.2f, -.02f), (.205f, .03f), (.16f, .11f), (0, .135f)], White);
        mesh.At(0, -.015f, .17f).Block(.2f, .025f, .14f, .012f, White.Times(.85f));
    }

    static void Buns(MeshBuilder mesh)
    {
        mesh.At(0, .208f, -.022f).TurnX(-27).Wear(Outfit.Hair).Lathe(11, [(.16f, .14f), (.09f, .185f), (0, .2f)], White);
        foreach (var side in Sides)
        {
            mesh.At(side * .14f, .37f, -.03f).Wear(Outfit.Hair).Ball(.07f, 9, 6, White);
            mesh.At(side * .12f, .325f, -.02f).Ball(.05f, .025f, .05f, 7, 4, Red);
        }
    }

    static void Scarf(MeshBuilder mesh)
    {
        mesh.At(0, .26f, -.035f).TurnX(-26).Lathe(12, [(.203f, -.03f), (.212f, .04f), (.165f, .125f), (0, .165f)], White, White.Times(1.05f), White);
        mesh.At(.1f, .2f, -.19f).Ball(.05f, .07f, .04f, 6, 4, White);
    }
}
