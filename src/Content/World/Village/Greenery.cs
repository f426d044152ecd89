using static Content.World.Kit.Palette;

namespace Content.World.Village;

/// <summary>Trees, the tea field behind the village, grass and flowers.</summary>
static class Greenery
{
    public static void Village(MeshBuilder mesh)
    {
        mesh.OnGround(-4.95f, 1).RoundTree(0.9f);
        mesh.OnGround(-1.95f, 1.05f).RoundTree(0.72f, Lime.Mix(Leaf, 0.4f));
        mesh.OnGround(-5.75f, 2.3f).Bamboo(0.85f, 9, 3);
        mesh.OnGround(-1.45f, 5.7f).PineTree(0.8f, 4);
        mesh.OnGround(-5.6f, 5.7f).RoundTree(1.05f);
        mesh.OnGround(5.4f, 4.2f).BananaTree(1, 4);
        mesh.OnGround(2.45f, -0.45f).BananaTree(0.72f, 9);
        mesh.OnGround(5.9f, -0.1f).RoundTree(0.9f);
        mesh.OnGround(5.2f, 9.1f).Bamboo(1, 11, 6);

        // the old tree in the bend of the road
        var bend = mesh.OnGround(1.3f, 3.4f);
        bend.Lathe(12, [(0.34f, 0), (0.36f, 0.12f), (0.3f, 0.16f), (0, 0.16f)], Stone, Stone.Times(1.1f), Grass);
        bend.At(0, 0.1f, 0).RoundTree(0.62f, Leaf.Mix(Grass, 0.4f));
    }

    public static void Hills(MeshBuilder mesh)
    {
        mesh.OnGround(0, 10.3f).RoundTree(1);
        mesh.OnGround(2.2f, 10.9f).PineTree(1.1f, 8);
        mesh.OnGround(4, 11.3f).RoundTree(1.1f);
        mesh.OnGround(-2.2f, 10.7f).RoundTree(1);
        mesh.OnGround(-6.6f, 10.7f).PineTree(1.2f, 3);
        mesh.OnGround(-2.9f, 13.3f).RoundTree(1.1f);
        mesh.OnGround(-3.6f, 14.9f).PineTree(1.2f, 32);
        mesh.OnGround(-5.6f, 14.3f).RoundTree(1.2f);
        mesh.OnGround(-7.6f, 13.1f).RoundTree(1.1f, Lime.Mix(Leaf, 0.4f));
        mesh.OnGround(-6.9f, 15.3f).Bamboo(1, 10, 35);
        mesh.OnGround(-4.7f, 16.3f).RoundTree(1.1f);
        mesh.OnGround(-1.9f, 16.7f).PineTree(1.1f, 37);
        TeaField(mesh);

        for (var i = 0; i < 13; i++)
        {
            var place = mesh.OnGround((i - 6) * 1.7f + mesh.Random(0, 1), 18.3f + mesh.Random(0, 1));
            if (i % 3 == 2) place.PineTree(1.2f, i + 53);
            else place.RoundTree(mesh.Random(1.15f, 1.45f));
        }
        foreach (var side in Pairs.Sides)
            for (var i = 0; i < 7; i++)
            {
                var place = mesh.OnGround(side * mesh.Random(7.9f, 9.3f), 0.2f + i * 2);
                if (i % 3 == 1) place.PineTree(1.1f, i + 60);
                else if (i % 3 == 2) place.Bamboo(0.95f, 8, i + 9);
                else place.RoundTree(1.1f);
            }
    }

    /// <summary>Rows of round tea bushes, with gaps to walk through and one around the house in their middle.</summary>
    static void TeaField(MeshBuilder mesh)
    {
        for (var row = 0; row < 7; row++)
            for (var i = 0; i < 34; i++)
            {
                var x = i * 0.31f - 2;
                var z = 12.3f + row * 0.86f + 0.35f * MathF.Sin(x * 0.55f + 0.4f) + 0.036f * x;
                if (x > 8.6f || i % 12 == 11 || row == 3 && x is > 2.2f and < 4.4f) continue;
                var green = Leaf.Mix(Lime, (row + i / 12) % 2 == 0 ? 0.3f : 0.12f);
                mesh.OnGround(x, z, i * 40).Ball(0.2f, 0.2f, 0.19f, 8, 6, green, Leaf.Times(0.75f));
            }
    }

    /// <summary>Grass, flowers and bushes wherever there is lawn.</summary>
    public static void Meadow(MeshBuilder mesh)
    {
        Colour[] blossoms = [Pink, Gold, Foam, Orange];
        for (var i = 0; i < 260; i++)
        {
            float x = mesh.Random(-12, 12), z = mesh.Random(-3.8f, 16.2f), kind = mesh.Random(0, 10);
            if (Ground.FromShore(x, z) < 1.9f || Ground.FromBareGround(x, z) < 0.14f) continue;
            var place = mesh.OnGround(x, z);
            if (kind < 5) place.Tuft(mesh.Random(1, 1.5f), i);
            else if (kind < 9)
            {
                var colour = blossoms[(int)mesh.Random(0, blossoms.Length)];
                for (var j = 0; j < 3; j++) place.At((j - 1) * 0.11f, 0, j % 2 * 0.09f).Flower(1.1f, colour);
            }
            else place.Bush(0.9f, i, Leaf.Mix(Grass, 0.4f));
        }
    }
}
