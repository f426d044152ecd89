using Content.World.Life;
using static Content.World.Kit.Palette;
using static Content.World.Seas.Art.Reefs;

namespace Content.World.Seas.Art;

/// <summary>A sea with stone pillars, blossoming trees and floating petals.</summary>
static class StonePillars
{
    static readonly WaterColours water = SeaTheme.Colours(0x84E2D0, 0x3492C2);

    public static readonly SeaTheme Theme = new(Build, water, AddLife);

    static void Build(MeshBuilder mesh)
    {
        (float X, float Z, float Height)[] pillars =
            [(-3.8f, 5.2f, 1.9f), (3.8f, 3.6f, 2.2f), (-3.8f, 0.2f, 1.3f), (3.8f, -1.4f, 1.5f), (-3.8f, -4.8f, 1.8f), (3.8f, -6.6f, 1.6f)];
        for (var i = 0; i < pillars.Length; i++)
        {
            var (x, z, height) = pillars[i];
            BuildPillar(mesh.At(x, -0.3f, z, yaw: x > 0 ? 0 : 180), height, seed: i);
        }
        (float X, float Z)[] banks = [(-1.9f, 2.6f), (1.9f, 0.8f), (-1.8f, -2.4f)];
        foreach (var (i, (x, z)) in banks.Index())
            mesh.Shallows(x, z, radiusX: 2.5f, radiusZ: 1.6f, yaw: i * 35, SeaBed.WhiteSand, water.Sea);

        // a reef on each bank
        mesh.BranchReef(-1.9f, 2.6f, size: 1.15f, Blush, Rose);
        mesh.AnemoneReef(1.9f, 0.8f, size: 1.1f, Rose, Blush);
        mesh.RoseReef(-1.8f, -2.4f, size: 1.1f, Blush, Rose);

        for (var i = 0; i < 130; i++) BuildPetal(mesh.At(PetalPlace(i)).TurnY(i * 77), size: 0.06f + i % 3 * 0.02f);
    }

    /// <summary>Returns the position of a petal on the water. Most petals float near the trees, at the left and right edges.</summary>
    static Vector3 PetalPlace(int petal)
    {
        var side = petal % 2 == 0 ? 1 : -1;
        var fromMiddle = 3.7f - 3.4f * MathF.Pow(Spread.Share(petal), 2.2f); // the power puts most petals far from the middle
        var z = 17 * (petal * 0.755f % 1) - 8; // all over the sea, without a visible pattern
        return new(side * fromMiddle, 0.012f, z);
    }

    static void BuildPetal(MeshBuilder mesh, float size) =>
        mesh.Glow(120).Quad(
            new(-size, 0, 0), new(0, 0, -size * 0.6f), new(size, 0, 0), new(0, 0, size * 0.6f), Pink.Mix(Foam, 0.25f), Vector3.UnitY);

    static void AddLife(SceneObject sea)
    {
        sea.AddShoal(new(0.8f, 0, 4.4f), fishId: 10015, count: 7, length: 0.44f, seconds: 27);
        sea.AddShoal(new(-0.9f, 0, -2.6f), fishId: 10024, count: 7, length: 0.44f, seconds: -31);
    }

    /// <summary>A pillar of two rocks on top of each other, with a blossoming tree, in front of a broad rock.</summary>
    static void BuildPillar(MeshBuilder mesh, float height, int seed)
    {
        var stone = Stone.Mix(Tile, 0.15f);

        // a broad rock behind the pillar, at +x
        mesh.At(0.75f, 0, 0.2f).Rock(0.7f, height * 1.5f, 0.6f, stone.Times(0.95f), seed + 70);

        // the pillar itself, in two parts, with a bush and a tree
        mesh.Rock(0.38f, height * 0.75f, 0.36f, stone, seed + 80);
        mesh.At(0.02f, height * 0.4f, 0).Rock(0.32f, height * 0.6f, 0.3f, stone.Times(1.05f), seed + 90);
        mesh.At(0.1f, height * 0.3f, -0.3f).Bush(0.8f, seed, Leaf.Mix(Grass, 0.3f));
        mesh.At(-0.08f, height * 0.93f, 0, yaw: seed * 60).RoundTree(0.72f, Pink.Mix(Foam, 0.15f));
    }
}
