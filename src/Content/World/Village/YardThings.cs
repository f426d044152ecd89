using static Content.World.Kit.Palette;

namespace Content.World.Village;

/// <summary>Things that stand in yards and gardens.</summary>
static class YardThings
{
    /// <summary>Height of the rope of a clothes line.</summary>
    const float LineHeight = 0.92f;

    /// <summary>A red post with a lantern on its +x side.</summary>
    public static void Lamp(this MeshBuilder mesh, float height = 1.3f)
    {
        mesh.Post(0.045f, height, Red.Mix(DarkWood, 0.35f));
        mesh.Bar(new(0, height - 0.06f, 0), new(0.3f, height, 0), radius: 0.025f, segments: 5, DarkWood);
        mesh.At(0.28f, height - 0.01f, 0).Lantern(1.15f);
        mesh.At(0, height, 0).Cone(0.08f, height: 0.1f, segments: 6, Gold);
    }

    /// <summary>Lanterns along a hanging rope.</summary>
    public static void Garland(this MeshBuilder mesh, Vector3 from, Vector3 to, float sag, int lanterns)
    {
        mesh.Rope(from, to, sag, radius: 0.012f, DarkWood, segments: 10);
        for (var i = 1; i <= lanterns; i++) mesh.At(Furnishings.OnRope(from, to, sag, i / (lanterns + 1f))).Lantern(0.85f);
    }

    /// <summary>A rack where split fish hang by their tails to dry.</summary>
    public static void DryingRack(this MeshBuilder mesh, int fish, Colour colour)
    {
        const float legHeight = 0.72f, barHeight = 0.7f, fishDistance = 0.17f;
        const float fishSize = 0.42f, tailLength = 0.34f * fishSize; // from the middle of a fish to the fork of its tail
        var width = fish * fishDistance + 0.2f;
        foreach (var (side, foot) in Corners)
            mesh.Bar(new(side * width / 2, 0, foot * 0.16f), new(side * width / 2, legHeight, 0), radius: 0.026f, segments: 5, Wood);
        mesh.Bar(new(-width / 2 - 0.08f, barHeight, 0), new(width / 2 + 0.08f, barHeight, 0), radius: 0.022f, segments: 5, LightWood);
        for (var i = 0; i < fish; i++)
        {
            var x = (i - (fish - 1) / 2f) * fishDistance;
            var upright = mesh.At(x, barHeight, 0).TurnZ(90).TurnX(90 + mesh.Random(-20, 20)); // its x axis points up
            upright.At(-tailLength, 0, 0).FishSign(fishSize, i % 3 == 1 ? Gold.Mix(Foam, 0.2f) : colour, thickness: 0.09f);
        }
    }

    /// <summary>A fence that follows the ground: posts with two rails between them.</summary>
    /// <param name="from">x and z of one end</param>
    /// <param name="to">x and z of the other end</param>
    public static void Fence(this MeshBuilder mesh, Vector2 from, Vector2 to)
    {
        var pieces = (int)((to - from).Length() / 0.32f);
        for (var i = 0; i <= pieces; i++) mesh.At(PointAt(i, 0)).Post(0.035f, height: 0.4f, LightWood);
        for (var i = 0; i < pieces; i++)
            foreach (var railHeight in (float[])[0.16f, 0.31f])
                mesh.Bar(PointAt(i, railHeight), PointAt(i + 1, railHeight), radius: 0.02f, segments: 4, LightWood.Times(1.1f));

        Vector3 PointAt(int post, float height)
        {
            var place = Vector2.Lerp(from, to, post / (float)pieces);
            return new(place.X, Ground.Height(place.X, place.Y) + height, place.Y);
        }
    }

    /// <summary>A bed with alternating rows of cabbages and carrots.</summary>
    /// <param name="plants">in each row</param>
    public static void VegetableBed(this MeshBuilder mesh, int rows, int plants)
    {
        const float plantDistance = 0.24f, rowDistance = 0.3f;
        var rowLength = plants * plantDistance;
        mesh.Block(rowLength + 0.16f, height: 0.06f, rows * rowDistance + 0.12f, bevel: 0.025f, Earth.Times(0.8f));
        for (var row = 0; row < rows; row++)
        {
            // a ridge of earth for each row
            var ridge = mesh.At(0, 0.04f, (row - (rows - 1) / 2f) * rowDistance);
            ridge.Block(rowLength + 0.04f, height: 0.06f, 0.2f, bevel: 0.028f, Earth.Times(0.92f));
            for (var i = 0; i < plants; i++)
            {
                var plant = ridge.At((i - (plants - 1) / 2f) * plantDistance, 0.06f, 0, yaw: i * 50);
                if (row % 2 == 0) BuildCabbage(plant);
                else BuildCarrot(plant, i);
            }
        }
    }

    static void BuildCabbage(MeshBuilder mesh)
    {
        mesh.Ball(0.07f, 0.055f, 0.07f, segments: 7, rows: 5, Lime, below: Leaf);
        for (var i = 0; i < 5; i++) // outer leaves
            mesh.TurnY(i * 72).TurnX(38)
                .Sheet(new(-0.035f, 0, 0), new(0.035f, 0, 0), new(0.045f, 0.11f, 0), new(-0.045f, 0.11f, 0), Leaf.Times(1.1f));
    }

    static void BuildCarrot(MeshBuilder mesh, int seed)
    {
        mesh.Tuft(0.8f, seed, Leaf);
        mesh.At(0, 0.02f, 0.02f).Ball(0.03f, segments: 5, rows: 4, Orange);
    }

    /// <summary>A round well under a tiled roof, with a bucket that hangs from a winch.</summary>
    public static void Well(this MeshBuilder mesh)
    {
        const float roofHeight = 0.84f, winchHeight = 0.66f, bucketHeight = 0.3f;
        mesh.Lathe(segments: 12, profile: [(0.3f, 0), (0.3f, 0.26f), (0.24f, 0.27f), (0.22f, 0.12f)], Stone, Stone.Times(1.1f), DarkStone);
        mesh.Disc(0.225f, height: 0.13f, segments: 12, Sea); // water
        foreach (var side in Sides) mesh.At(side * 0.27f, 0.1f, 0).Post(0.035f, height: 0.8f, Wood);
        mesh.At(0, roofHeight, 0)
            .TileRoof(0.55f, 0.36f, height: 0.22f, overhang: 0.1f, Tile, DarkTile, lift: 0.05f, rows: 5, withHorns: false);
        mesh.Bar(new(-0.27f, winchHeight, 0), new(0.27f, winchHeight, 0), radius: 0.03f, segments: 6, LightWood);
        mesh.Bar(new(0, winchHeight, 0), new(0, bucketHeight + 0.1f, 0), radius: 0.008f, segments: 4, Straw); // rope
        mesh.At(0, bucketHeight, 0).Basket(0.08f, height: 0.1f, Wood);
    }

    public static void ClothesLine(this MeshBuilder mesh, float width)
    {
        foreach (var side in Sides) mesh.At(side * width / 2, 0, 0).Post(0.03f, height: LineHeight + 0.03f, Wood);
        mesh.Rope(new(-width / 2, LineHeight, 0), new(width / 2, LineHeight, 0), sag: 0.05f, radius: 0.009f, Cream);
    }

    /// <summary>Shirts and cloths for a clothes line. They sway in the wind, so they cannot be part of the line's static mesh.</summary>
    /// <param name="width">of the clothes line</param>
    public static void Washing(this MeshBuilder mesh, float width)
    {
        Colour[] colours = [Red, Cream, Cloth, Gold, Turquoise];
        var pieces = (int)(width / 0.3f);
        for (var i = 0; i < pieces; i++)
        {
            var x = (i + 0.7f) * width / (pieces + 0.4f) - width / 2; // evenly along the line, but not close to its posts
            var piece = mesh.At(x, LineHeight - 0.04f, 0).Sway(70);
            var colour = colours[i % colours.Length];
            var isShirt = i % 2 == 0;
            var length = isShirt ? 0.38f : 0.3f;
            piece.Sheet(new(-0.1f, 0, 0), new(0.1f, 0, 0), new(0.11f, -length, 0.05f), new(-0.11f, -length, 0.03f), colour);
            if (!isShirt) continue;
            foreach (var side in Sides) // sleeves
                piece.Sheet(
                    new(side * 0.1f, 0, 0), new(side * 0.1f, -0.12f, 0), new(side * 0.17f, -0.18f, 0.01f), new(side * 0.18f, -0.08f, 0.01f),
                    colour.Times(0.95f));
        }
    }
}
