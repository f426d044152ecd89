using Content.World.Boats;
using Content.World.Life;
using static Content.World.Kit.Palette;

namespace Content.World.Seas.Art;

/// <summary>Far out: whales, a red beacon, and an old ship that never came home.</summary>
static class OpenBlue
{
    static readonly Vector3[] whales = [new(-4, -0.3f, 3.4f), new(4.05f, -0.3f, -2.6f)];
    static readonly WaterColours water = SeaTheme.Colours(0x2FA6D8, 0x16489A);

    public static readonly SeaTheme Theme = new(Build, water, AddLife);

    static void Build(MeshBuilder mesh)
    {
        var rock = mesh.At(4.2f, -0.3f, 5.4f);
        rock.Rock(0.9f, 0.7f, 0.85f, DarkStone.Mix(Stone, 0.35f), 8);
        rock.At(-0.55f, 0.4f, 0).Lighthouse(1.05f, Red, Foam);
        mesh.At(-4.1f, -0.25f, -1.2f).Rock(0.6f, 0.55f, 0.5f, DarkStone.Mix(Stone, 0.3f), 13);
        mesh.At(-4, -0.3f, -7).Rock(0.55f, 0.45f, 0.6f, DarkStone.Mix(Stone, 0.3f), 17);
        foreach (var place in whales) Whale(mesh.At(place).TurnY(-place.X * 5));

        mesh.Shallows(2.6f, 3, 2.6f, 1.7f, 20, Shallow.Mix(Sand, 0.4f), water.Sea);
        mesh.Shallows(-2.4f, -0.2f, 2.6f, 1.7f, 20, Shallow.Mix(Sand, 0.4f), water.Sea);
        Wreck(mesh.At(0.2f, -0.62f, 1.2f, 62));
        mesh.Reef(2.4f, 2.6f, 1.2f, 4, DarkStone, Orange, Gold, Red);
        mesh.Reef(-2.2f, 0.2f, 1.1f, 9, DarkStone, Gold, Orange, Pink);
        mesh.Shallows(-1.8f, -5.4f, 2.8f, 1.5f, -15, Shallow.Mix(Sand, 0.3f), water.Sea);
        mesh.Reef(-2.4f, -5.2f, 1.2f, 12, DarkStone, Orange, Red, Gold);
    }

    static void AddLife(SceneObject sea)
    {
        foreach (var place in whales) sea.AddPart("blow", place + new Vector3(0, 0.5f, 0.6f)).Add<Smoke>();
        sea.AddShoal(new(1.2f, 0, 5.6f), 10035, 7, 0.44f, 22);
        sea.AddShoal(new(1.1f, 0, -4.4f), 10021, 10, 0.44f, -25);
    }

    /// <summary>Only its back is seen.</summary>
    static void Whale(MeshBuilder mesh)
    {
        mesh.Ball(0.5f, 0.48f, 1.15f, 14, 8, DarkTile.Mix(Cloth, 0.35f));
        mesh.At(0, 0.44f, -0.55f).TurnX(-25).Extrude([new(-0.05f, 0), new(0.05f, 0), new(0.02f, 0.22f), new(-0.02f, 0.22f)], 0.2f, DarkTile);
        mesh.At(0, 0.47f, 0.5f).Ball(0.07f, 0.03f, 0.07f, 7, 4, Ink);
    }

    /// <summary>A large ship, sunk deep enough into the sand to sail over.</summary>
    static void Wreck(MeshBuilder mesh)
    {
        var hull = mesh.Scale(2.7f, 0.8f, 2.7f);
        BoatMesh.BuildHull(hull, Wood, DarkRed, DarkWood);
        for (var i = 0; i < 5; i++) hull.At(0, 0.12f, i * 0.22f - 0.5f).Block(0.6f - 0.06f * MathF.Abs(i - 2), 0.05f, 0.06f, 0.01f, i % 2 == 0 ? LightWood : Wood);
        mesh.Bar(new(0, 0.2f, -0.6f), new(1.9f, 0.12f, 0.5f), 0.08f, 7, LightWood);
        mesh.At(0.9f, 0.16f, 0.1f).TurnY(-60).Sheet(new(-0.6f, 0.02f, 0), new(0.6f, 0.02f, 0), new(0.45f, 0, 0.9f), new(-0.5f, 0, 0.8f), Red);
    }
}
