using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.Buildings;

/// <summary>A building that cannot be built yet: a staked-out plot with a board that shows what will stand here.</summary>
static class Plot
{
    public static void Build(MeshBuilder mesh, float width, float depth, Action<MeshBuilder> picture)
    {
        float right = width / 2, back = depth / 2;
        mesh.Block(width - .1f, .05f, depth - .1f, .02f, Earth);
        Fence(mesh, right, back);
        Planks(mesh.At(-right * .5f, .05f, back * .35f, 12));
        Bricks(mesh.At(right * .55f, .05f, back * .4f, -14));
        Board(mesh.At(0, 0, -back * .28f), picture);
    }

    static void Fence(MeshBuilder mesh, float right, float back)
    {
        foreach (var x in (float[])[-right, 0, right])
            foreach (var side in Sides) mesh.At(x, -.05f, side * back).Post(.055f, .5f, LightWood, Red);

        void Rope(float fromX, float fromZ, float toX, float toZ, float sag, Colour colour) =>
            mesh.Rope(new(fromX, .36f, fromZ), new(toX, .36f, toZ), sag, .014f, colour);
        Rope(-right, -back, 0, -back, .06f, Red);
        Rope(0, -back, right, -back, .06f, Cream);
        Rope(right, -back, right, back, .09f, Red);
        Rope(-right, -back, -right, back, .09f, Cream);
        Rope(-right, back, 0, back, .06f, Cream);
        Rope(0, back, right, back, .06f, Red);
    }

    static void Planks(MeshBuilder mesh)
    {
        for (var i = 0; i < 7; i++)
        {
            var layer = i / 4;
            mesh.At((i % 4 - 1.5f) * .15f + layer * .07f, layer * .07f, 0).Block(.13f, .06f, .95f, .015f, LightWood.Times(.9f + i % 3 * .06f));
        }
    }

    static void Bricks(MeshBuilder mesh)
    {
        for (var layer = 0; layer < 3; layer++)
            for (var i = 0; i < 4 - layer; i++)
                mesh.At((i - (3 - layer) / 2f) * .2f, layer * .1f, 0).Block(.18f, .09f, .3f, .02f, Red.Mix(Earth, .55f));
    }

    static void Board(MeshBuilder mesh, Action<MeshBuilder> picture)
    {
        foreach (var side in Sides) mesh.At(side * .36f, 0, 0).Post(.04f, .62f, Wood);
        var board = mesh.At(0, .45f, -.02f).TurnX(18);
        board.Block(1, .8f, .07f, .03f, LightWood);
        board.At(0, .06f, -.035f).Block(.86f, .66f, .03f, .02f, Cream);
        picture(board.At(0, .4f, -.07f));
    }
}
