using static Content.World.Kit.Palette;

namespace Content.World.Buildings;

/// <summary>The model of a locked building: a fenced plot with building material, and a board that shows what can be built here.</summary>
static class Plot
{
    /// <summary>Builds a fenced plot of this size.</summary>
    /// <param name="picture">builds what the board shows, centred on the board</param>
    public static void Build(MeshBuilder mesh, float width, float depth, Action<MeshBuilder> picture)
    {
        float halfWidth = width / 2, halfDepth = depth / 2;
        mesh.Block(width - 0.1f, height: 0.05f, depth - 0.1f, bevel: 0.02f, Earth);
        BuildFence(mesh, halfWidth, halfDepth);
        BuildPlanks(mesh.At(-halfWidth * 0.5f, 0.05f, halfDepth * 0.35f, yaw: 12));
        BuildBricks(mesh.At(halfWidth * 0.55f, 0.05f, halfDepth * 0.4f, yaw: -14));
        BuildBoard(mesh.At(0, 0, -halfDepth * 0.28f), picture);
    }

    /// <summary>Ropes between six posts, alternately red and pale.</summary>
    static void BuildFence(MeshBuilder mesh, float halfWidth, float halfDepth)
    {
        foreach (var x in (float[])[-halfWidth, 0, halfWidth])
            foreach (var side in Sides) mesh.At(x, -0.05f, side * halfDepth).Post(0.055f, height: 0.5f, LightWood, cap: Red);

        // front, sides and back
        HangRope(-halfWidth, -halfDepth, 0, -halfDepth, sag: 0.06f, Red);
        HangRope(0, -halfDepth, halfWidth, -halfDepth, sag: 0.06f, Cream);
        HangRope(halfWidth, -halfDepth, halfWidth, halfDepth, sag: 0.09f, Red);
        HangRope(-halfWidth, -halfDepth, -halfWidth, halfDepth, sag: 0.09f, Cream);
        HangRope(-halfWidth, halfDepth, 0, halfDepth, sag: 0.06f, Cream);
        HangRope(0, halfDepth, halfWidth, halfDepth, sag: 0.06f, Red);

        void HangRope(float fromX, float fromZ, float toX, float toZ, float sag, Colour colour) =>
            mesh.Rope(new(fromX, 0.36f, fromZ), new(toX, 0.36f, toZ), sag, radius: 0.014f, colour);
    }

    /// <summary>A stack of planks: four in the lower layer, three in the upper one.</summary>
    static void BuildPlanks(MeshBuilder mesh)
    {
        const int inLowerLayer = 4;
        for (var i = 0; i < 7; i++)
        {
            var layer = i / inLowerLayer;
            var column = i % inLowerLayer;
            var x = (column - 1.5f) * 0.15f + layer * 0.07f; // the upper planks lie over the gaps between the lower ones
            mesh.At(x, layer * 0.07f, 0).Block(0.13f, height: 0.06f, 0.95f, bevel: 0.015f, LightWood.Times(0.9f + i % 3 * 0.06f));
        }
    }

    /// <summary>A stack of bricks in three layers of four, three and two.</summary>
    static void BuildBricks(MeshBuilder mesh)
    {
        for (var layer = 0; layer < 3; layer++)
        {
            var bricks = 4 - layer;
            for (var i = 0; i < bricks; i++)
            {
                var brick = mesh.At((i - (bricks - 1) / 2f) * 0.2f, layer * 0.1f, 0);
                brick.Block(0.18f, height: 0.09f, 0.3f, bevel: 0.02f, Red.Mix(Earth, 0.55f));
            }
        }
    }

    /// <summary>A tilted board on two posts.</summary>
    static void BuildBoard(MeshBuilder mesh, Action<MeshBuilder> picture)
    {
        foreach (var side in Sides) mesh.At(side * 0.36f, 0, 0).Post(0.04f, height: 0.62f, Wood);
        var board = mesh.At(0, 0.45f, -0.02f).TurnX(18);
        board.Block(1, height: 0.8f, 0.07f, bevel: 0.03f, LightWood); // frame
        board.At(0, 0.06f, -0.035f).Block(0.86f, height: 0.66f, 0.03f, bevel: 0.02f, Cream); // paper
        picture(board.At(0, 0.4f, -0.07f));
    }
}
