using static Content.World.Kit.Palette;

namespace Content.World.Village;

/// <summary>What stands about between the houses.</summary>
static class YardThings
{
    public static void Lamp(this MeshBuilder mesh, float height = 1.3f)
    {
        mesh.Post(0.045f, height, Red.Mix(DarkWood, 0.35f));
        mesh.Bar(new(0, height - 0.06f, 0), new(0.3f, height, 0), 0.025f, 5, DarkWood);
        mesh.At(0.28f, height - 0.01f, 0).Lantern(1.15f);
        mesh.At(0, height, 0).Cone(0.08f, 0.1f, 6, Gold);
    }

    /// <summary>Lanterns along a hanging rope.</summary>
    public static void Garland(this MeshBuilder mesh, Vector3 from, Vector3 to, float sag, int lanterns)
    {
        mesh.Rope(from, to, sag, 0.012f, DarkWood, 10);
        for (var i = 1; i <= lanterns; i++) mesh.At(Furnishings.OnRope(from, to, sag, i / (lanterns + 1f))).Lantern(0.85f);
    }

    /// <summary>Split fish drying in the wind.</summary>
    public static void DryingRack(this MeshBuilder mesh, int fish, Colour colour)
    {
        var width = fish * 0.17f + 0.2f;
        foreach (var (side, foot) in Corners) mesh.Bar(new(side * width / 2, 0, foot * 0.16f), new(side * width / 2, 0.72f, 0), 0.026f, 5, Wood);
        mesh.Bar(new(-width / 2 - 0.08f, 0.7f, 0), new(width / 2 + 0.08f, 0.7f, 0), 0.022f, 5, LightWood);
        for (var i = 0; i < fish; i++)
            mesh.At((i - (fish - 1) / 2f) * 0.17f, 0.66f, 0).TurnZ(90).TurnX(90 + mesh.Random(-20, 20)).At(0.2f, 0, 0)
                .FishSign(0.42f, i % 3 == 1 ? Gold.Mix(Foam, 0.2f) : colour, 0.09f);
    }

    public static void Fence(this MeshBuilder mesh, Vector2 from, Vector2 to)
    {
        var pieces = (int)((to - from).Length() / 0.32f);
        Vector2 Place(int i) => Vector2.Lerp(from, to, i / (float)pieces);
        Vector3 On(Vector2 place, float above) => new(place.X, Ground.Height(place.X, place.Y) + above, place.Y);

        for (var i = 0; i <= pieces; i++) mesh.At(On(Place(i), 0)).Post(0.035f, 0.4f, LightWood);
        for (var i = 0; i < pieces; i++)
            foreach (var height in (float[])[0.16f, 0.31f])
                mesh.Bar(On(Place(i), height), On(Place(i + 1), height), 0.02f, 4, LightWood.Times(1.1f));
    }

    public static void VegetableBed(this MeshBuilder mesh, int rows, int plants)
    {
        mesh.Block(plants * 0.24f + 0.16f, 0.06f, rows * 0.3f + 0.12f, 0.025f, Earth.Times(0.8f));
        for (var row = 0; row < rows; row++)
        {
            var ridge = mesh.At(0, 0.04f, (row - (rows - 1) / 2f) * 0.3f);
            ridge.Block(plants * 0.24f + 0.04f, 0.06f, 0.2f, 0.028f, Earth.Times(0.92f));
            for (var i = 0; i < plants; i++)
            {
                var plant = ridge.At((i - (plants - 1) / 2f) * 0.24f, 0.06f, 0, i * 50);
                if (row % 2 == 0) Cabbage(plant);
                else
                {
                    plant.Tuft(0.8f, i, Leaf);
                    plant.At(0, 0.02f, 0.02f).Ball(0.03f, 5, 4, Orange);
                }
            }
        }
    }

    static void Cabbage(MeshBuilder mesh)
    {
        mesh.Ball(0.07f, 0.055f, 0.07f, 7, 5, Lime, Leaf);
        for (var i = 0; i < 5; i++)
            mesh.TurnY(i * 72).TurnX(38).Sheet(new(-0.035f, 0, 0), new(0.035f, 0, 0), new(0.045f, 0.11f, 0), new(-0.045f, 0.11f, 0), Leaf.Times(1.1f));
    }

    public static void Well(this MeshBuilder mesh)
    {
        mesh.Lathe(12, [(0.3f, 0), (0.3f, 0.26f), (0.24f, 0.27f), (0.22f, 0.12f)], Stone, Stone.Times(1.1f), DarkStone);
        mesh.Disc(0.225f, 0.13f, 12, Sea);
        foreach (var side in Sides) mesh.At(side * 0.27f, 0.1f, 0).Post(0.035f, 0.8f, Wood);
        mesh.At(0, 0.84f, 0).TileRoof(0.55f, 0.36f, 0.22f, 0.1f, Tile, DarkTile, 0.05f, 5, withHorns: false);
        mesh.Bar(new(-0.27f, 0.66f, 0), new(0.27f, 0.66f, 0), 0.03f, 6, LightWood);
        mesh.Bar(new(0, 0.66f, 0), new(0, 0.4f, 0), 0.008f, 4, Straw);
        mesh.At(0, 0.3f, 0).Basket(0.08f, 0.1f, Wood);
    }

    public static void ClothesLine(this MeshBuilder mesh, float width)
    {
        foreach (var side in Sides) mesh.At(side * width / 2, 0, 0).Post(0.03f, 0.95f, Wood);
        mesh.Rope(new(-width / 2, 0.92f, 0), new(width / 2, 0.92f, 0), 0.05f, 0.009f, Cream);
    }

    /// <summary>What hangs on a clothes line. It moves in the wind, so it is no part of the line.</summary>
    public static void Washing(this MeshBuilder mesh, float width)
    {
        const float Top = 0.88f;
        Colour[] colours = [Red, Cream, Cloth, Gold, Turquoise];
        var pieces = (int)(width / 0.3f);
        for (var i = 0; i < pieces; i++)
        {
            var piece = mesh.At((i + 0.7f) * width / (pieces + 0.4f) - width / 2, Top, 0);
            var colour = colours[i % colours.Length];
            var isShirt = i % 2 == 0;
            var length = isShirt ? 0.38f : 0.3f;
            piece.Sway(70).Sheet(new(-0.1f, 0, 0), new(0.1f, 0, 0), new(0.11f, -length, 0.05f), new(-0.11f, -length, 0.03f), colour);
            if (!isShirt) continue;
            foreach (var side in Sides)
                piece.Sway(70).Sheet(new(side * 0.1f, 0, 0), new(side * 0.1f, -0.12f, 0), new(side * 0.17f, -0.18f, 0.01f), new(side * 0.18f, -0.08f, 0.01f), colour.Times(0.95f));
        }
    }
}
