using Content.World.Life;
using static Content.World.Kit.Palette;
using static Content.World.Seas.Art.Reefs;

namespace Content.World.Seas.Art;

/// <summary>The second sea: pink and violet corals on white sand, and rocks with corals that rise out of the water.</summary>
static class CoralGarden
{
    static readonly WaterColours water = SeaTheme.Colours(0x4FD8C4, 0x2B8FC4);

    public static readonly SeaTheme Theme = new(Build, water, AddLife);

    static void Build(MeshBuilder mesh)
    {
        // beach with a palm tree and a stone
        var beach = mesh.At(4.5f, 0, 5.4f, yaw: 180);
        beach.Beach(radiusX: 2.2f, radiusZ: 3, Cream.Mix(Sand, 0.3f), water.Sea);
        beach.At(0.75f, 0.12f, 0.2f, yaw: 80).PalmTree(1.05f, seed: 3);
        beach.At(0.8f, 0.04f, -0.7f).Rock(0.24f, height: 0.2f, 0.2f, Pink.Mix(Sand, 0.4f), seed: 4);

        var sunnyRose = Rose.Mix(Pink, 0.5f); // above the water, the full colour would be too strong
        BuildCoralRock(mesh.At(-4.1f, -0.3f, 4.6f), size: 1.1f, Pink, sunnyRose);
        BuildCoralRock(mesh.At(-4.05f, -0.3f, -0.6f), size: 0.95f, Orange, Pink);
        BuildCoralRock(mesh.At(4.1f, -0.3f, -3.2f), size: 1.2f, Pink, sunnyRose);
        BuildCoralRock(mesh.At(-4, -0.3f, -7.2f), size: 1, Pink, Orange);

        // four reefs, on alternate sides, with open water between them
        (float X, float Z)[] banks = [(-1.2f, 5.3f), (2.1f, 1.3f), (-2.1f, -3.1f), (1.8f, -6.2f)];
        foreach (var (i, (x, z)) in banks.Index())
            mesh.Shallows(x, z, radiusX: 2.7f, radiusZ: 2.1f, yaw: i * 40, SeaBed.WhiteSand, water.Sea);
        mesh.BranchReef(-1.4f, 5.4f, size: 1.25f, Rose, Violet);
        mesh.RoseReef(2.1f, 1.3f, size: 1.25f, Blush, Rose);
        mesh.TubeReef(-2.1f, -3.1f, size: 1.25f, Violet, Blush);
        mesh.AnemoneReef(1.8f, -6.2f, size: 1.25f, Rose, Violet);
        mesh.Starfish(-1.1f, 4.3f, Rose);
        mesh.Starfish(1, 0.6f, Rose);
        mesh.Starfish(-1.1f, -3.8f, Rose);
    }

    static void AddLife(SceneObject garden)
    {
        garden.AddShoal(new(1.4f, 0, 4.4f), fishId: 10016, count: 8, length: 0.42f, seconds: 24);
        garden.AddShoal(new(-1.6f, 0, 0.2f), fishId: 10027, count: 7, length: 0.44f, seconds: -29);
        garden.AddShoal(new(1.2f, 0, -4.6f), fishId: 10017, count: 7, length: 0.42f, seconds: 33);
    }

    /// <summary>A rock with small corals of two colours around it and a large one on top.</summary>
    static void BuildCoralRock(MeshBuilder mesh, float size, Colour first, Colour second)
    {
        mesh.Rock(0.75f * size, height: 0.55f * size, 0.65f * size, Stone.Mix(first, 0.3f), seed: 12);
        for (var i = 0; i < 7; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 0.9f);
            mesh.At(cosine * 0.55f * size, 0.3f * size, sine * 0.48f * size).Scale(1.5f * size).Coral(seed: i, i % 2 == 0 ? first : second);
        }
        mesh.At(0, 0.5f * size, 0).Scale(2 * size).Coral(seed: 3, second);
    }
}
