using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.Village;

/// <summary>The houses that nobody can tap, with what stands in their yards.</summary>
static class Houses
{
    public static void Build(MeshBuilder mesh)
    {
        RedRoofed(mesh.OnGround(-3.4f, 7.7f, 14));
        StrawRoofed(mesh.OnGround(-5.3f, 8.7f, 22));
        GreyRoofed(mesh.OnGround(-1.6f, 8.3f, -6));
        StrawRoofed(mesh.OnGround(5.55f, 6, -24));
        GreyRoofed(mesh.OnGround(3.3f, 14.8f, -8));
        Pagoda(mesh.OnGround(-4.3f, 11.3f, 20), 4);

        mesh.OnGround(4.35f, -.95f, 4).VegetableBed(3, 6);
        mesh.OnGround(-.75f, 5, 10).Well();
        foreach (var (x, z, yaw, width) in ClothesLines) mesh.OnGround(x, z, yaw).ClothesLine(width);
        mesh.OnGround(-1.1f, 2.05f, 64).DryingRack(4, Pink.Mix(Red, .2f));
        mesh.Fence(new(2.95f, .3f), new(5.6f, -.15f));
        mesh.Fence(new(-2.6f, 1.7f), new(-1.5f, 1.1f));

        mesh.OnGround(-.62f, 2.9f).Lamp();
        mesh.OnGround(3.3f, 4.45f, 180).Lamp();
        mesh.OnGround(-2.05f, -.55f).Lamp();
        Vector3 LampTop(float x, float z) => new(x, Ground.Height(x, z) + 1.28f, z);
        mesh.Garland(LampTop(-.62f, 2.9f), LampTop(3.3f, 4.45f), .3f, 5);
    }

    static readonly (float X, float Z, float Yaw, float Width)[] ClothesLines = [(-3.9f, 6.25f, 8, 1.5f), (4.9f, 7.7f, -30, 1.2f)];

    public static void Washing(MeshBuilder mesh)
    {
        foreach (var (x, z, yaw, width) in ClothesLines) mesh.OnGround(x, z, yaw).Washing(width);
    }

    static void GreyRoofed(MeshBuilder mesh)
    {
        mesh.House(1.5f, .85f, 1.05f, Plaster, Wood);
        mesh.At(0, .85f, 0).TileRoof(1.5f, 1.05f, .66f, .26f, Tile, DarkTile);
        mesh.At(.45f, 1.2f, .2f).Block(.2f, .55f, .2f, .03f, Stone);
    }

    static void StrawRoofed(MeshBuilder mesh)
    {
        mesh.House(1.35f, .8f, 1, Earth.Mix(Sand, .4f), DarkWood);
        mesh.At(0, .78f, 0).StrawRoof(1.35f, 1, .66f, .24f);
    }

    static void RedRoofed(MeshBuilder mesh)
    {
        mesh.House(1.4f, .95f, 1, Cream, DarkRed);
        mesh.At(0, .95f, 0).TileRoof(1.4f, 1, .62f, .28f, DarkRed.Mix(Orange, .45f), DarkTile);
    }

    static void Pagoda(MeshBuilder mesh, int storeys)
    {
        var width = 1.25f;
        mesh.Block(width + .35f, .16f, width + .35f, .04f, Stone);
        mesh = mesh.At(0, .16f, 0);
        for (var storey = 0; storey < storeys; storey++)
        {
            mesh.Block(width * .72f, .5f, width * .72f, .03f, Cream);
            foreach (var (x, z) in Corners) mesh.At(x * width * .36f, 0, z * width * .36f).Block(.08f, .5f, .08f, .02f, Red);
            mesh.At(0, .12f, -width * .36f).Window(.26f, .28f, Red);
            FourSidedRoof(mesh.At(0, .48f, 0), width);
            mesh.At(0, .45f, 0).Block(width * 1.42f, .05f, width * 1.42f, .02f, Red);
            mesh = mesh.At(0, .68f, 0);
            width *= .82f;
        }
        mesh.At(0, .04f, 0).Lathe(8, [(.1f, 0), (.06f, .08f), (.1f, .15f), (.03f, .24f), (0, .5f)], Gold);
    }

    static void FourSidedRoof(MeshBuilder mesh, float width) =>
        mesh.Cells(24, 4, (u, v) =>
        {
            var side = (int)Math.Min(3.999f, u * 4);
            float across = (u * 4 - side) * 2 - 1, down = 1 - v;
            var radius = width * (.42f + .32f * down);
            var height = .26f * MathF.Pow(v, .75f) + .1f * MathF.Pow(MathF.Abs(across), 3) * down;
            return side switch
            {
                0 => new(across * radius, height, -radius),
                1 => new(radius, height, across * radius),
                2 => new(-across * radius, height, radius),
                _ => new(-radius, height, -across * radius),
            };
        }, (u, _) => Tile.Times((int)(u * 24) % 2 == 0 ? 1.02f : .92f), _ => Vector3.UnitY);
}
