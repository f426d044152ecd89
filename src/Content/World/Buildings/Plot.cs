using static Content.World.Kit.Palette;

namespace Content.World.Buildings;

/// <summary>A building that cannot be built yet: a staked-out plot with a board that shows what will stand here.</summary>
static class Plot
{
    public static void Build(MeshBuilder mesh, float width, float depth, Action<MeshBuilder> picture)
    {
        float right = width / 2, back = depth / 2;
        mesh.Block(width - 0.1f, 0.05f, depth - 0.1f, 0.02f, Earth);
        Fence(mesh, right, back);
        Planks(mesh.At(-right * 0.5f, 0.05f, back * 0.35f, 12));
        Bricks(mesh.At(right * 0.55f, 0.05f, back * 0.4f, -14));
        Board(mesh.At(0, 0, -back * 0.28f), picture);
    }

    static void Fence(MeshBuilder mesh, float right, float back)
    {
        foreach (var x in (float[])[-right, 0, right])
            foreach (var side in Sides) mesh.At(x, -0.05f, side * back).Post(0.055f, 0.5f, LightWood, Red);

        void Rope(float fromX, float fromZ, float toX, float toZ, float sag, Colour colour) =>
            mesh.Rope(new(fromX, 0.36f, fromZ), new(toX, 0.36f, toZ), sag, 0.014f, colour);
        Rope(-right, -back, 0, -back, 0.06f, Red);
        Rope(0, -back, right, -back, 0.06f, Cream);
        Rope(right, -back, right, back, 0.09f, Red);
        Rope(-right, -back, -right, back, 0.09f, Cream);
        Rope(-right, back, 0, back, 0.06f, Cream);
        Rope(0, back, right, back, 0.06f, Red);
    }

    static void Planks(MeshBuilder mesh)
    {
        for (var i = 0; i < 7; i++)
        {
            var layer = i / 4;
            mesh.At((i % 4 - 1.5f) * 0.15f + layer * 0.07f, layer * 0.07f, 0).Block(0.13f, 0.06f, 0.95f, 0.015f, LightWood.Times(0.9f + i % 3 * 0.06f));
        }
    }

    static void Bricks(MeshBuilder mesh)
    {
        for (var layer = 0; layer < 3; layer++)
            for (var i = 0; i < 4 - layer; i++)
                mesh.At((i - (3 - layer) / 2f) * 0.2f, layer * 0.1f, 0).Block(0.18f, 0.09f, 0.3f, 0.02f, Red.Mix(Earth, 0.55f));
    }

    static void Board(MeshBuilder mesh, Action<MeshBuilder> picture)
    {
        foreach (var side in Sides) mesh.At(side * 0.36f, 0, 0).Post(0.04f, 0.62f, Wood);
        var board = mesh.At(0, 0.45f, -0.02f).TurnX(18);
        board.Block(1, 0.8f, 0.07f, 0.03f, LightWood);
        board.At(0, 0.06f, -0.035f).Block(0.86f, 0.66f, 0.03f, 0.02f, Cream);
        picture(board.At(0, 0.4f, -0.07f));
    }
}
