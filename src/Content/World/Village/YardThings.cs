using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.Village;

/// <summary>What stands about between the houses.</summary>
static class YardThings
{
    public static void Lamp(this MeshBuilder mesh, float height = 1.3f)
    {
        mesh.Post(.045f, height, Red.Mix(DarkWood, .35f));
        mesh.Bar(new(0, height - .06f, 0), new(.3f, height, 0), .025f, 5, DarkWood);
        mesh.At(.28f, height - .01f, 0).Lantern(1.15f);
        mesh.At(0, height, 0).Cone(.08f, .1f, 6, Gold);
    }

    /// <summary>Lanterns along a hanging rope.</summary>
    public static void Garland(this MeshBuilder mesh, Vector3 from, Vector3 to, float sag, int lanterns)
    {
        mesh.Rope(from, to, sag, .012f, DarkWood, 10);
        for (var i = 1; i <= lanterns; i++) mesh.At(Furnishings.OnRope(from, to, sag, i / (lanterns + 1f))).Lantern(.85f);
    }

    /// <summary>Split fish drying in the wind.</summary>
    public static void DryingRack(this MeshBuilder mesh, int fish, Colour colour)
    {
        var width = fish * .17f + .2f;
        foreach (var (side, foot) in Corners) mesh.Bar(new(side * width / 2, 0, foot * .16f), new(side * width / 2, .72f, 0), .026f, 5, Wood);
        mesh.Bar(new(-width / 2 - .08f, .7f, 0), new(width / 2 + .08f, .7f, 0), .022f, 5, LightWood);
        for (var i = 0; i < fish; i++)
            mesh.At((i - (fish - 1) / 2f) * .17f, .66f, 0).TurnZ(90).TurnX(90 + mesh.Random(-20, 20)).At(.2f, 0, 0)
                .FishSign(.42f, i % 3 == 1 ? Gold.Mix(Foam, .2f) : colour, .09f);
    }

    public static void Fence(this MeshBuilder mesh, Vector2 from, Vector2 to)
    {
        var pieces = (int)((to - from).Length() / .32f);
        Vector2 Place(int i) => Vector2.Lerp(from, to, i / (float)pieces);
        Vector3 On(Vector2 place, float above) => new(place.X, Ground.Height(place.X, place.Y) + above, place.Y);

        for (var i = 0; i <= pieces; i++) mesh.At(On(Place(i), 0)).Post(.035f, .4f, LightWood);
        for (var i = 0; i < pieces; i++)
            foreach (var height in (float[])[.16f, .31f])
                mesh.Bar(On(Place(i), height), On(Place(i + 1), height), .02f, 4, LightWood.Times(1.1f));
    }

    public static void VegetableBed(this MeshBuilder mesh, int rows, int plants)
    {
        mesh.Block(plants * .24f + .16f, .06f, rows * .3f + .12f, .025f, Earth.Times(.8f));
        for (var row = 0; row < rows; row++)
        {
            var ridge = mesh.At(0, .04f, (row - (rows - 1) / 2f) * .3f);
            ridge.Block(plants * .24f + .04f, .06f, .2f, .028f, Earth.Times(.92f));
            for (var i = 0; i < plants; i++)
            {
                var plant = ridge.At((i - (plants - 1) / 2f) * .24f, .06f, 0, i * 50);
                if (row % 2 == 0) Cabbage(plant);
                else
                {
                    plant.Tuft(.8f, i, Leaf);
                    plant.At(0, .02f, .02f).Ball(.03f, 5, 4, Orange);
                }
            }
        }
    }

    static void Cabbage(MeshBuilder mesh)
    {
        mesh.Ball(.07f, .055f, .07f, 7, 5, Lime, Leaf);
        for (var i = 0; i < 5; i++)
            mesh.TurnY(i * 72).TurnX(38).Sheet(new(-.035f, 0, 0), new(.035f, 0, 0), new(.045f, .11f, 0), new(-.045f, .11f, 0), Leaf.Times(1.1f));
    }

    public static void Well(this MeshBuilder mesh)
    {
        mesh.Lathe(12, [(.3f, 0), (.3f, .26f), (.24f, .27f), (.22f, .12f)], Stone, Stone.Times(1.1f), DarkStone);
        mesh.Disc(.225f, .13f, 12, Sea);
        foreach (var side in Sides) mesh.At(side * .27f, .1f, 0).Post(.035f, .8f, Wood);
        mesh.At(0, .84f, 0).TileRoof(.55f, .36f, .22f, .1f, Tile, DarkTile, .05f, 5, withHorns: false);
        mesh.Bar(new(-.27f, .66f, 0), new(.27f, .66f, 0), .03f, 6, LightWood);
        mesh.Bar(new(0, .66f, 0), new(0, .4f, 0), .008f, 4, Straw);
        mesh.At(0, .3f, 0).Basket(.08f, .1f, Wood);
    }

    public static void ClothesLine(this MeshBuilder mesh, float width)
    {
        foreach (var side in Sides) mesh.At(side * width / 2, 0, 0).Post(.03f, .95f, Wood);
        mesh.Rope(new(-width / 2, .92f, 0), new(width / 2, .92f, 0), .05f, .009f, Cream);
    }

    /// <summary>What hangs on a clothes line. It moves in the wind, so it is no part of the line.</summary>
    public static void Washing(this MeshBuilder mesh, float width)
    {
        const float Top = .88f;
        Colour[] colours = [Red, Cream, Cloth, Gold, Turquoise];
        var pieces = (int)(width / .3f);
        for (var i = 0; i < pieces; i++)
        {
            var piece = mesh.At((i + .7f) * width / (pieces + .4f) - width / 2, Top, 0);
            var colour = colours[i % colours.Length];
            var isShirt = i % 2 == 0;
            var length = isShirt ? .38f : .3f;
            piece.Sway(70).Sheet(new(-.1f, 0, 0), new(.1f, 0, 0), new(.11f, -length, .05f), new(-.11f, -length, .03f), colour);
            if (!isShirt) continue;
            foreach (var side in Sides)
                piece.Sway(70).Sheet(new(side * .1f, 0, 0), new(side * .1f, -.12f, 0), new(side * .17f, -.18f, .01f), new(side * .18f, -.08f, .01f), colour.Times(.95f));
        }
    }
}
