using static Content.World.Kit.Palette;

namespace Content.World.Village;

/// <summary>Trees, grass and flowers of the village, and the tea field behind it.</summary>
static class Greenery
{
    /// <summary>Builds the trees between the houses. Each place is given by x (to the right) and z (away from the sea).</summary>
    public static void BuildVillageTrees(MeshBuilder mesh)
    {
        mesh.OnGround(-4.95f, 1).RoundTree(size: 0.9f);
        mesh.OnGround(-1.95f, 1.05f).RoundTree(size: 0.72f, Lime.Mix(Leaf, 0.4f));
        mesh.OnGround(-5.75f, 2.3f).Bamboo(size: 0.85f, stems: 9, seed: 3);
        mesh.OnGround(-1.45f, 5.7f).PineTree(size: 0.8f, seed: 4);
        mesh.OnGround(-5.6f, 5.7f).RoundTree(size: 1.05f);
        mesh.OnGround(5.4f, 4.2f).BananaTree(size: 1, seed: 4);
        mesh.OnGround(2.45f, -0.45f).BananaTree(size: 0.72f, seed: 9);
        mesh.OnGround(5.9f, -0.1f).RoundTree(size: 0.9f);
        mesh.OnGround(5.2f, 9.1f).Bamboo(size: 1, stems: 11, seed: 6);

        // a tree in a round stone bed, in the bend of the road
        var bed = mesh.OnGround(1.3f, 3.4f);
        bed.Lathe(segments: 12, profile: [(0.34f, 0), (0.36f, 0.12f), (0.3f, 0.16f), (0, 0.16f)], Stone, Stone.Times(1.1f), Grass);
        bed.At(0, 0.1f, 0).RoundTree(size: 0.62f, Leaf.Mix(Grass, 0.4f));
    }

    /// <summary>Builds trees on the hills, the tea field, and a forest along the edges of the land.</summary>
    public static void BuildHillPlants(MeshBuilder mesh)
    {
        mesh.OnGround(0, 10.3f).RoundTree(size: 1);
        mesh.OnGround(2.2f, 10.9f).PineTree(size: 1.1f, seed: 8);
        mesh.OnGround(4, 11.3f).RoundTree(size: 1.1f);
        mesh.OnGround(-2.2f, 10.7f).RoundTree(size: 1);
        mesh.OnGround(-6.6f, 10.7f).PineTree(size: 1.2f, seed: 3);
        mesh.OnGround(-2.9f, 13.3f).RoundTree(size: 1.1f);
        mesh.OnGround(-3.6f, 14.9f).PineTree(size: 1.2f, seed: 32);
        mesh.OnGround(-5.6f, 14.3f).RoundTree(size: 1.2f);
        mesh.OnGround(-7.6f, 13.1f).RoundTree(size: 1.1f, Lime.Mix(Leaf, 0.4f));
        mesh.OnGround(-6.9f, 15.3f).Bamboo(size: 1, stems: 10, seed: 35);
        mesh.OnGround(-4.7f, 16.3f).RoundTree(size: 1.1f);
        mesh.OnGround(-1.9f, 16.7f).PineTree(size: 1.1f, seed: 37);
        BuildTeaField(mesh);

        for (var i = 0; i < 13; i++) // forest along the back edge
        {
            var x = (i - 6) * 1.7f + mesh.Random(0, 1);
            var z = 18.3f + mesh.Random(0, 1);
            var place = mesh.OnGround(x, z);
            if (i % 3 == 2) place.PineTree(size: 1.2f, seed: i + 53);
            else place.RoundTree(mesh.Random(1.15f, 1.45f));
        }
        foreach (var side in Sides) // forest along both sides
            for (var i = 0; i < 7; i++)
            {
                var place = mesh.OnGround(side * mesh.Random(7.9f, 9.3f), 0.2f + i * 2);
                if (i % 3 == 1) place.PineTree(size: 1.1f, seed: i + 60);
                else if (i % 3 == 2) place.Bamboo(size: 0.95f, stems: 8, seed: i + 9);
                else place.RoundTree(size: 1.1f);
            }
    }

    /// <summary>Rows of round tea bushes around a house, with gaps to walk through.</summary>
    static void BuildTeaField(MeshBuilder mesh)
    {
        const int rows = 7, bushesPerRow = 34, bushesPerBlock = 12; // a gap follows each block
        const float left = -2, front = 12.3f, bushDistance = 0.31f, rowDistance = 0.86f;
        for (var row = 0; row < rows; row++)
            for (var i = 0; i < bushesPerRow; i++)
            {
                var x = i * bushDistance + left;
                var wave = 0.35f * MathF.Sin(x * 0.55f + 0.4f);
                var z = front + row * rowDistance + wave + 0.036f * x; // the rows are wavy and slightly slanted
                var isGap = i % bushesPerBlock == bushesPerBlock - 1;
                var isAtHouse = row == 3 && x is > 2.2f and < 4.4f;
                if (isGap || isAtHouse) continue;
                var isLight = (row + i / bushesPerBlock) % 2 == 0;
                var green = Leaf.Mix(Lime, isLight ? 0.3f : 0.12f);
                mesh.OnGround(x, z, yaw: i * 40).Ball(0.2f, 0.2f, 0.19f, segments: 8, rows: 6, green, below: Leaf.Times(0.75f));
            }
    }

    /// <summary>Tufts of grass, flowers and bushes at random places on the lawn.</summary>
    public static void BuildMeadow(MeshBuilder mesh)
    {
        Colour[] blossoms = [Pink, Gold, Foam, Orange];
        for (var i = 0; i < 260; i++)
        {
            var x = mesh.Random(-12, 12);
            var z = mesh.Random(-3.8f, 16.2f);
            var kind = mesh.Random(0, 10); // below 5: grass, below 9: flowers, otherwise a bush
            var isOnLawn = Ground.DistanceToShore(x, z) >= 1.9f && Ground.DistanceToBareGround(x, z) >= 0.14f;
            if (!isOnLawn) continue;
            var place = mesh.OnGround(x, z);
            if (kind < 5) place.Tuft(mesh.Random(1, 1.5f), seed: i);
            else if (kind < 9)
            {
                var colour = blossoms[(int)mesh.Random(0, blossoms.Length)];
                for (var j = 0; j < 3; j++) place.At((j - 1) * 0.11f, 0, j % 2 * 0.09f).Flower(size: 1.1f, colour);
            }
            else place.Bush(0.9f, seed: i, Leaf.Mix(Grass, 0.4f));
        }
    }
}
