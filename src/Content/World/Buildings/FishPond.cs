using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.Buildings;

/// <summary>The fishers' house behind a lotus pond, with a leaping fish on its ridge.</summary>
static class FishPond
{
    static readonly Colour GreenTiles = Turquoise.Mix(DarkTile, .35f);

    public static void Build(MeshBuilder mesh, int stage)
    {
        if (stage == 0)
        {
            Plot.Build(mesh, 2.8f, 2.3f, picture => picture.FishSign(.95f, Orange));
            return;
        }
        Pond(mesh.At(.22f, -.03f, -.55f), stage);
        var house = mesh.At(-.25f, 0, .78f, 12);
        if (stage == 1) StrawHut(house);
        else if (stage == 2) TiledHouse(house);
        else Pavilion(house, stage == 3 ? GreenTiles : Turquoise);
        if (stage > 3) Garden(mesh);
        Yard(mesh);
    }

    static void Pond(MeshBuilder mesh, int stage)
    {
        var isCutStone = stage >= 3;
        var (right, back) = stage == 1 ? (.95f, .7f) : (1.02f, .76f);
        var water = mesh.Scale(right, 1, back);
        water.Disc(1, .06f, 26, Sea.Mix(Turquoise, .55f));
        water.Disc(.8f, .064f, 24, Turquoise);
        water.Disc(.52f, .068f, 20, Turquoise.Mix(Shallow, .5f));

        var stones = isCutStone ? 22 : 18;
        for (var i = 0; i < stones; i++)
        {
            var angle = i * MathF.Tau / stones;
            var place = mesh.At(MathF.Cos(angle) * (right + .06f), -.02f, MathF.Sin(angle) * (back + .06f), 90 - angle * 180 / MathF.PI);
            if (isCutStone) place.Block(.34f, .2f, .2f, .04f, i % 2 == 0 ? Cream.Times(.95f) : Stone);
            else place.Ball(.18f, .13f, .13f, 7, 5, Stone.Times(mesh.Random(.85f, 1.08f)));
        }

        Lotus(mesh.At(-.45f, .07f, .1f), 1.2f, blooms: true);
        Lotus(mesh.At(-.2f, .07f, .32f), 1, blooms: false);
        Lotus(mesh.At(.52f, .07f, .25f), 1.1f, blooms: stage > 1);
        Lotus(mesh.At(.3f, .07f, .42f), .9f, blooms: false);
        if (stage > 1) Lotus(mesh.At(-.62f, .07f, -.2f), .9f, blooms: false);

        Koi(mesh.At(.1f, .075f, -.2f, 40), Orange);
        Koi(mesh.At(.42f, .075f, -.12f, 160), Foam);
        Koi(mesh.At(-.12f, .075f, -.45f, 100), Red);
    }

    static void Koi(MeshBuilder mesh, Colour colour)
    {
        var flat = mesh.Scale(1, .25f, 1);
        flat.Ball(.05f, .05f, .14f, 8, 6, colour);
        flat.At(0, 0, -.15f).Ball(.05f, .03f, .05f, 6, 4, colour.Times(.95f));
    }

    static void Lotus(MeshBuilder mesh, float size, bool blooms)
    {
        mesh = mesh.TurnY(mesh.Random(0, 360));
        var leaf = Enumerable.Range(0, 10).Select(i => (20 + i * 35.5f) * MathF.PI / 180)
            .Select(angle => new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * .16f * size).Prepend(default).ToArray();
        mesh.Patch(leaf, .015f, Leaf.Times(mesh.Random(.95f, 1.2f)));
        mesh.Patch([.. leaf.Select(point => point * .55f - new Vector2(.01f, 0))], .02f, Leaf.Mix(Lime, .5f));
        if (!blooms) return;
        for (var ring = 0; ring < 2; ring++)
            for (var i = 0; i < 6; i++)
                mesh.At(0, .05f, 0).TurnY(i * 60 + ring * 30).TurnX(ring == 0 ? 62 : 30).At(0, .055f * size, 0)
                    .Ball(.032f * size, .075f * size, .014f * size, 6, 4, ring == 0 ? Pink : Pink.Mix(Foam, .5f));
        mesh.At(0, .07f, 0).Ball(.025f * size, .02f * size, .025f * size, 6, 4, Gold);
    }

    static void StrawHut(MeshBuilder mesh)
    {
        mesh.House(1.5f, .8f, 1, Earth.Mix(Sand, .35f), DarkWood);
        mesh.At(0, .78f, 0).StrawRoof(1.5f, 1, .72f, .26f);
        mesh.At(0, 1.72f, -.1f).FishSign(1.25f, Orange, .07f);
        mesh.At(0, 1.35f, 0).Post(.03f, .3f, DarkWood);
    }

    static void TiledHouse(MeshBuilder mesh)
    {
        mesh.House(1.7f, 1, 1.1f, Plaster, Wood);
        mesh.At(0, 1, 0).TileRoof(1.7f, 1.1f, .75f, .28f, Tile, DarkTile);
        mesh.At(0, 2.16f, -.1f).TurnZ(10).FishSign(1.75f, Orange, .08f);
        mesh.At(0, 1.7f, 0).Post(.035f, .35f, Gold);
        foreach (var side in Sides) mesh.At(side * .68f, .92f, -.82f).Lantern(.8f);
    }

    static void Pavilion(MeshBuilder mesh, Colour tiles)
    {
        mesh.Block(2.15f, .18f, 1.5f, .05f, Stone);
        mesh = mesh.At(0, .16f, 0);
        mesh.House(1.85f, .92f, 1.15f, Cream, Red);
        mesh.At(0, .9f, 0).TileRoof(1.85f, 1.15f, .52f, .34f, tiles, Gold, .2f, withHorns: false);
        var upper = mesh.At(0, 1.12f, 0);
        upper.House(1.15f, .62f, .62f, Cream, Red, hasDoor: false);
        upper.At(0, .6f, 0).TileRoof(1.15f, .62f, .55f, .3f, tiles, Gold, .22f);
        mesh.At(0, 2.72f, 0).TurnZ(14).Glow(40).FishSign(1.75f, Gold, .09f);
        mesh.At(0, 2.2f, 0).Post(.04f, .35f, Gold);
        foreach (var side in Sides)
        {
            mesh.At(side * .95f, .86f, -.85f).Lantern();
            mesh.At(side * .55f, 1.66f, -.55f).Lantern(.6f);
        }
    }

    /// <summary>A red bridge over the pond and a water wheel for the highest stages.</summary>
    static void Garden(MeshBuilder mesh)
    {
        var bridge = mesh.At(.55f, .04f, -.62f, 68);
        for (var i = 0; i < 9; i++)
        {
            var share = i / 4f - 1;
            bridge.At(0, .26f * (1 - share * share), share * .86f).TurnX(share * 24).Block(.36f, .05f, .2f, .015f, i % 2 == 0 ? Red : Red.Times(.9f));
        }
        foreach (var side in Sides)
            bridge.Tube([.. Enumerable.Range(0, 9).Select(i => i / 4f - 1).Select(t => new Vector3(side * .19f, .2f + .28f * (1 - t * t), t * .86f))], .022f, 5, Gold);
    }

    static void Yard(MeshBuilder mesh)
    {
        var rack = mesh.At(1.28f, 0, .55f, -28);
        foreach (var side in Sides) rack.At(side * .42f, 0, 0).Post(.035f, .82f, Wood);
        rack.Bar(new(-.46f, .78f, 0), new(.46f, .78f, 0), .022f, 5, LightWood);
        rack.Net(.78f, .6f, Turquoise.Mix(Cream, .5f));

        mesh.At(-1.32f, 0, .1f).Jar(.14f, .26f, Earth.Times(.85f));
        mesh.At(-1.08f, 0, -.12f).Jar(.11f, .2f, DarkWood.Mix(Earth, .4f));
        mesh.At(-1.2f, 0, -.42f).Basket(.14f, .14f, Straw, Orange);
    }
}
