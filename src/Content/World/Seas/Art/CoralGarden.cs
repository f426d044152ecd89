using Content.World.Life;
using static Content.World.Kit.Palette;

namespace Content.World.Seas.Art;

/// <summary>Corals of all colours on white sand, some of them high enough to look out of the water.</summary>
static class CoralGarden
{
    static readonly Colour white = Cream.Mix(Sand, 0.3f), rose = Red.Mix(Pink, 0.45f);
    static readonly WaterColours water = SeaTheme.Colours(0x4FD8C4, 0x2B8FC4);

    public static readonly SeaTheme Theme = new(Build, water, AddLife);

    static void Build(MeshBuilder mesh)
    {
        var bank = mesh.At(4.5f, 0, 5.4f, 180);
        bank.Beach(2.2f, 3, white, water.Sea);
        bank.At(0.75f, 0.12f, 0.2f, 80).PalmTree(1.05f, 3);
        bank.At(0.8f, 0.04f, -0.7f).Rock(0.24f, 0.2f, 0.2f, Pink.Mix(Sand, 0.4f), 4);
        CoralRock(mesh.At(-4.1f, -0.3f, 4.6f), 1.1f, Pink, Orange);
        CoralRock(mesh.At(-4.05f, -0.3f, -0.6f), 0.95f, Orange, rose);
        CoralRock(mesh.At(4.1f, -0.3f, -3.2f), 1.2f, rose, Gold);
        CoralRock(mesh.At(-4, -0.3f, -7.2f), 1, Pink, Red);

        foreach (var (i, x, z) in SeaBed.Scatter(9))
        {
            mesh.Shallows(x, z, 2.7f, 1.7f, i * 40, Shallow.Mix(Cream, 0.6f), water.Sea);
            mesh.Reef(x + 0.7f, z + 0.2f, 1.4f, i * 3, Pink.Mix(Cream, 0.4f), Red, Gold, Cloth.Mix(Pink, 0.5f));
            mesh.Reef(x - 0.9f, z - 0.5f, 1.2f, i * 3 + 1, Orange.Mix(Sand, 0.6f), Orange, Pink, rose);
            mesh.Starfish(x - 0.1f, z - 0.2f, i % 3 == 0 ? Red : Orange);
        }
        Clam(mesh.At(0.2f, -0.4f, 0.8f, 20));
    }

    static void AddLife(SceneObject garden)
    {
        garden.AddShoal(new(1.4f, 0, 4.4f), 10016, 8, 0.42f, 24);
        garden.AddShoal(new(-1.6f, 0, 0.2f), 10027, 7, 0.44f, -29);
        garden.AddShoal(new(1.2f, 0, -4.6f), 10017, 7, 0.42f, 33);
    }

    static void CoralRock(MeshBuilder mesh, float size, Colour first, Colour second)
    {
        mesh.Rock(0.75f * size, 0.55f * size, 0.65f * size, Stone.Mix(first, 0.3f), 12);
        for (var i = 0; i < 7; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 0.9f);
            mesh.At(cosine * 0.55f * size, 0.3f * size, sine * 0.48f * size).Scale(1.5f * size).Coral(i, i % 2 == 0 ? first : second);
        }
        mesh.At(0, 0.5f * size, 0).Scale(2 * size).Coral(3, second);
    }

    /// <summary>A giant clam that shows its pearl.</summary>
    static void Clam(MeshBuilder mesh)
    {
        foreach (var side in Sides)
            mesh.TurnX(side * 34).Surface(14, 4, (u, v) =>
            {
                var (sine, cosine) = MathF.SinCos((u - 0.5f) * 2.6f);
                var radius = v * (0.5f + 0.05f * MathF.Cos(u * 44));
                return new(sine * radius, 0.1f * MathF.Sin(v * 3), side * cosine * radius);
            }, (u, v) => v > 0.8f ? Foam : rose.Mix(Foam, 0.4f), Vector3.UnitY, bothSides: true);
        mesh.At(0, 0.06f, 0).Glow(200).Ball(0.12f, 10, 8, Foam);
    }
}
