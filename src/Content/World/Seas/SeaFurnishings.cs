using static Content.World.Kit.Palette;

namespace Content.World.Seas;

/// <summary>What floats and grows in the water.</summary>
static class SeaFurnishings
{
    public static void Coral(this MeshBuilder mesh, int seed, Colour colour)
    {
        for (var i = 0; i < 5; i++)
            mesh.TurnY(i * 72 + seed * 20).TurnX(28).Tube([default, new(0.01f, 0.12f, 0), new(0.05f, 0.24f, 0)], 0.035f, 5, colour, 0.02f);
    }

    /// <summary>A floating ring with a net below, in which fish are raised.</summary>
    public static void FishCage(this MeshBuilder mesh, float radius, Colour colour)
    {
        Vector3[] Ring(float height) =>
            [.. Enumerable.Range(0, 19).Select(i => i * MathF.Tau / 18).Select(angle => new Vector3(MathF.Cos(angle) * radius, height, MathF.Sin(angle) * radius))];

        mesh.Tube(Ring(0.03f), 0.055f, 6, colour);
        mesh.Tube(Ring(0.25f), 0.012f, 4, Cream);
        for (var i = 0; i < 9; i++)
        {
            var angle = i * MathF.Tau / 9;
            var post = mesh.At(MathF.Cos(angle) * radius, 0.05f, MathF.Sin(angle) * radius);
            post.Post(0.018f, 0.22f, Cream);
            post.Ball(0.075f, 0.06f, 0.075f, 7, 5, i % 2 == 0 ? Orange : Foam);
        }
    }

    /// <summary>A few bamboo poles tied together, with room for one.</summary>
    public static void Raft(MeshBuilder mesh)
    {
        for (var i = 0; i < 6; i++)
            mesh.At((i - 2.5f) * 0.13f, 0, 0).TurnX(90).At(0, -0.42f + 0.03f * (i % 2), 0).Cylinder(0.06f, 0.06f, 0.84f, 7, i % 2 == 0 ? Straw : Lime.Mix(Straw, 0.6f), DarkStraw);
        foreach (var side in Pairs.Sides) mesh.At(0, 0.035f, side * 0.28f).Block(0.82f, 0.04f, 0.06f, 0.012f, Wood);
    }

    /// <summary>A red or white buoy with a lamp.</summary>
    public static void Buoy(MeshBuilder mesh, bool isRed)
    {
        var colour = isRed ? Red : Foam;
        mesh.Lathe(12, [(0, -0.18f), (0.2f, -0.1f), (0.24f, 0.04f), (0.18f, 0.14f), (0.08f, 0.2f), (0.06f, 0.5f), (0, 0.52f)],
            colour.Times(0.7f), colour.Times(0.8f), colour, Foam, DarkStone, DarkStone);
        mesh.At(0, 0.55f, 0).Glow(150).Ball(0.07f, 8, 6, isRed ? Red : Gold);
    }
}
