using static Content.World.Kit.Palette;

namespace Content.World.Buildings;

/// <summary>Stalls under striped awnings; later with a hall behind them and a gate in the middle.</summary>
static class FishMarket
{
    enum Goods { Fish, Crabs, Vegetables }

    public static void Build(MeshBuilder mesh, int stage)
    {
        if (stage == 0)
        {
            Plot.Build(mesh, 3.4f, 2, picture =>
            {
                Awning(picture, 0.7f, 0.3f, 0, 0.12f, Red, 5);
                picture.At(0, -0.2f, -0.02f).FishSign(0.6f, Sea);
            });
            return;
        }
        mesh.At(0, -0.02f, 0).Block(stage == 1 ? 3.5f : 4.7f, 0.07f, 2.1f, 0.03f, stage >= 3 ? Stone : Earth.Mix(Sand, 0.5f));
        mesh = mesh.At(0, 0.05f, 0);

        if (stage == 1)
        {
            Stall(mesh.At(-0.78f, 0, 0, 9), Red, Goods.Fish);
            Stall(mesh.At(0.78f, 0, 0, -9), Turquoise, Goods.Crabs);
        }
        else
        {
            Stall(mesh.At(-1.5f, 0, -0.12f, 9), Red, Goods.Fish);
            if (stage == 2) Stall(mesh.At(0, 0, 0.1f), Turquoise, Goods.Crabs);
            Stall(mesh.At(1.5f, 0, -0.12f, -9), Orange, Goods.Vegetables);
        }
        if (stage == 2) Hall(mesh);
        if (stage >= 3)
        {
            GreatHall(mesh, stage == 3 ? Tile : Turquoise.Mix(DarkTile, 0.2f));
            Gate(mesh.At(0, 0, -0.5f));
        }
        if (stage > 3)
        {
            Bunting(mesh);
            mesh.At(0, 3.1f, 0.72f).Glow(40).FishSign(1.3f, Gold, 0.08f);
        }

        var (basket, barrel) = stage == 1 ? (new Vector3(1.62f, -0.04f, -0.75f), new Vector3(-1.65f, -0.04f, -0.7f)) : (new(2.35f, -0.04f, -0.75f), new(-2.35f, -0.04f, -0.7f));
        mesh.At(basket).Basket(0.19f, 0.18f, Straw, Sea.Mix(Foam, 0.55f));
        mesh.At(barrel).Barrel(0.17f, 0.34f, Wood, Sea);
    }

    static void Stall(MeshBuilder mesh, Colour cloth, Goods goods)
    {
        const float Width = 1.38f;
        foreach (var side in Sides)
        {
            mesh.At(side * (Width / 2 - 0.06f), 0, -0.3f).Post(0.035f, 0.98f, LightWood);
            mesh.At(side * (Width / 2 - 0.06f), 0, 0.42f).Post(0.035f, 1.28f, LightWood);
        }
        Awning(mesh, Width + 0.12f, 1.05f, 0.98f, 1.3f, cloth, 9);

        var counter = mesh.At(0, 0, -0.18f);
        counter.Block(Width - 0.18f, 0.38f, 0.5f, 0.03f, Wood);
        const float Board = (Width - 0.18f) / 4;
        for (var i = 0; i < 4; i++) counter.At((i - 1.5f) * Board, 0.04f, -0.26f).Block(Board - 0.03f, 0.3f, 0.03f, 0.012f, LightWood);

        var tray = counter.At(0, 0.38f, -0.02f).TurnX(-16);
        tray.Block(Width - 0.14f, 0.06f, 0.5f, 0.02f, goods == Goods.Vegetables ? Leaf.Mix(Lime, 0.5f) : Foam.Times(0.97f));
        var count = (int)((Width - 0.2f) / (goods == Goods.Crabs ? 0.17f : 0.22f));
        for (var row = 0; row < 2; row++)
            for (var i = 0; i < count; i++)
            {
                var place = tray.At((i + 0.5f) * (Width - 0.28f) / count + 0.14f - Width / 2, 0.08f, row * 0.21f - 0.11f, goods == Goods.Crabs ? 0 : 80);
                Piece(place, goods, i + row, i);
            }
    }

    static void Piece(MeshBuilder mesh, Goods goods, int kind, int column)
    {
        switch (goods)
        {
            case Goods.Fish:
                var colour = (kind % 3) switch { 0 => Sea.Mix(Foam, 0.35f), 1 => Pink.Mix(Red, 0.25f), _ => Gold.Mix(Foam, 0.25f) };
                var flat = mesh.Scale(1, 0.5f, 1);
                flat.Ball(0.05f, 0.06f, 0.1f, 7, 5, colour, Foam);
                flat.At(0, 0, -0.11f).Ball(0.045f, 0.02f, 0.04f, 5, 4, colour.Times(0.85f));
                break;
            case Goods.Crabs:
                mesh.Ball(0.06f, 0.045f, 0.05f, 7, 5, Red);
                foreach (var side in Sides) mesh.At(side * 0.06f, 0.01f, -0.05f).Ball(0.025f, 0.02f, 0.025f, 5, 4, Red.Times(1.05f));
                break;
            case Goods.Vegetables:
                mesh.Ball(0.06f, 0.045f, 0.06f, 7, 5, column % 2 == 0 ? Orange : Cream);
                break;
        }
    }

    /// <summary>Striped cloth that slopes down to the front and ends in points.</summary>
    static void Awning(MeshBuilder mesh, float width, float depth, float frontHeight, float backHeight, Colour cloth, int stripes)
    {
        const int Pieces = 4;
        float HeightAt(float t) => backHeight + (frontHeight - backHeight) * t - 0.07f * MathF.Sin(t * MathF.PI);
        Vector3 At(float x, float t) => new(x, HeightAt(t), depth / 2 - t * depth);

        for (var i = 0; i < stripes; i++)
        {
            float left = i * width / stripes - width / 2, right = left + width / stripes;
            var colour = i % 2 == 0 ? cloth : Cream;
            for (var piece = 0; piece < Pieces; piece++)
            {
                float upper = piece / (float)Pieces, lower = (piece + 1) / (float)Pieces;
                mesh.Quad(At(left, upper), At(right, upper), At(right, lower), At(left, lower), colour, Vector3.UnitY);
            }
            Vector3 from = new(left, frontHeight, -depth / 2), to = new(right, frontHeight, -depth / 2), fringe = new(0, 0.1f, 0);
            mesh.Quad(from, to, to - fringe, from - fringe, colour, -Vector3.UnitZ);
            mesh.Triangle(from - fringe, to - fringe, (from + to) / 2 - new Vector3(0, 0.17f, 0.01f), colour, -Vector3.UnitZ);
        }
    }

    static void Hall(MeshBuilder mesh)
    {
        var hall = mesh.At(0, 0, 0.78f);
        hall.House(3, 1.25f, 0.6f, Plaster, Wood, hasDoor: false, windows: 2);
        hall.At(0, 1.25f, 0).TileRoof(3, 0.6f, 0.55f, 0.3f, Tile, DarkTile);
        hall.At(0, 2.12f, 0).FishSign(1.15f, Sea.Mix(Turquoise, 0.4f), 0.07f);
    }

    static void GreatHall(MeshBuilder mesh, Colour tiles)
    {
        var hall = mesh.At(0, 0, 0.72f);
        hall.House(3.9f, 1.3f, 0.75f, Cream, Red, hasDoor: false, windows: 3);
        hall.At(0, 1.3f, 0).TileRoof(3.9f, 0.75f, 0.5f, 0.3f, tiles, Gold, 0.2f);
        var upper = hall.At(0, 1.45f, 0);
        upper.House(1.7f, 0.75f, 0.6f, Cream, Red, hasDoor: false);
        upper.At(0, 0.75f, 0).TileRoof(1.7f, 0.6f, 0.55f, 0.32f, tiles, Gold, 0.24f);
    }

    static void Gate(MeshBuilder mesh)
    {
        foreach (var side in Sides)
        {
            mesh.At(side * 0.62f, 0, 0).Block(0.24f, 0.16f, 0.24f, 0.03f, Stone);
            mesh.At(side * 0.62f, 0, 0).Block(0.15f, 1.65f, 0.15f, 0.03f, Red);
            mesh.At(side * 0.38f, 1.18f, -0.02f).Lantern();
        }
        mesh.At(0, 1.18f, 0).Block(1.5f, 0.12f, 0.12f, 0.02f, Red);
        mesh.At(0, 1.33f, 0).Block(1.12f, 0.26f, 0.1f, 0.02f, Cloth.Times(0.9f));
        mesh.At(0, 1.46f, -0.08f).Glow(40).FishSign(0.62f, Gold, 0.06f);
        mesh.At(0, 1.62f, 0).TileRoof(1.35f, 0.22f, 0.26f, 0.16f, Turquoise.Mix(DarkTile, 0.3f), Gold, 0.16f);
    }

    /// <summary>Ropes with coloured flags from the gate to both ends of the hall.</summary>
    static void Bunting(MeshBuilder mesh)
    {
        Colour[] colours = [Red, Gold, Turquoise, Pink, Leaf];
        foreach (var side in Sides)
        {
            Vector3 from = new(side * 0.72f, 1.82f, -0.5f), to = new(side * 2.25f, 1.5f, 0.1f);
            mesh.Rope(from, to, 0.16f, 0.01f, DarkWood);
            for (var i = 1; i < 9; i++)
            {
                var knot = Furnishings.OnRope(from, to, 0.16f, i / 9f);
                mesh.Triangle(knot - new Vector3(0.06f, 0, 0), knot + new Vector3(0.06f, 0, 0), knot - new Vector3(0, 0.15f, 0.01f), colours[i % colours.Length], -Vector3.UnitZ);
            }
        }
    }
}
