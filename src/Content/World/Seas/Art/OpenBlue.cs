using Content.World.Boats;
using Content.World.Life;
using static Content.World.Kit.Palette;
using static Content.World.Seas.Art.Reefs;

namespace Content.World.Seas.Art;

/// <summary>A deep blue sea with whales, a red lighthouse and a sunken ship.</summary>
static class OpenBlue
{
    static readonly Vector3[] whales = [new(-4, -0.3f, 3.4f), new(4.05f, -0.3f, -2.6f)];
    static readonly WaterColours water = SeaTheme.Colours(0x2FA6D8, 0x16489A);

    public static readonly SeaTheme Theme = new(Build, water, AddLife);

    static void Build(MeshBuilder mesh)
    {
        var rock = mesh.At(4.2f, -0.3f, 5.4f);
        rock.Rock(0.9f, height: 0.7f, 0.85f, DarkStone.Mix(Stone, 0.35f), seed: 8);
        rock.At(-0.55f, 0.4f, 0).Lighthouse(1.05f, wall: Red, band: Foam);
        mesh.At(-4.1f, -0.25f, -1.2f).Rock(0.6f, height: 0.55f, 0.5f, DarkStone.Mix(Stone, 0.3f), seed: 13);
        mesh.At(-4, -0.3f, -7).Rock(0.55f, height: 0.45f, 0.6f, DarkStone.Mix(Stone, 0.3f), seed: 17);
        foreach (var place in whales) BuildWhale(mesh.At(place).TurnY(place.X * 3)); // the tail points inwards, where it can be seen

        // sand banks with reefs, and a wreck between them
        mesh.Shallows(2.6f, 3, radiusX: 2.6f, radiusZ: 1.7f, yaw: 20, SeaBed.WhiteSand, water.Sea);
        mesh.Shallows(1.9f, -2.1f, radiusX: 2.6f, radiusZ: 1.7f, yaw: 20, SeaBed.WhiteSand, water.Sea);
        BuildWreck(mesh.At(0.5f, -0.5f, 1.2f, yaw: 62));
        mesh.BranchReef(2.5f, 2.9f, size: 1.1f, Rose, Blush);
        mesh.TubeReef(1.9f, -2.1f, size: 1.1f, Violet, Blush);
        mesh.Shallows(-1.8f, -5.4f, radiusX: 2.8f, radiusZ: 1.5f, yaw: -15, SeaBed.WhiteSand, water.Sea);
        mesh.AnemoneReef(-2, -5.2f, size: 1.15f, Blush, Violet);
    }

    static void AddLife(SceneObject sea)
    {
        foreach (var place in whales) sea.AddPart("blow", place + new Vector3(0, 0.5f, 0.6f)).Add<Smoke>();
        sea.AddShoal(new(1.2f, 0, 5.6f), fishId: 10035, count: 7, length: 0.44f, seconds: 22);
        sea.AddShoal(new(1.1f, 0, -4.4f), fishId: 10021, count: 10, length: 0.44f, seconds: -25);
    }

    /// <summary>The parts of a whale that are above the water: its back and its tail.</summary>
    static void BuildWhale(MeshBuilder mesh)
    {
        var colour = DarkTile.Mix(Cloth, 0.35f);
        mesh.Ball(0.5f, 0.48f, 1.15f, segments: 14, rows: 8, colour);
        mesh.At(0, 0.47f, 0.5f).Ball(0.07f, 0.03f, 0.07f, segments: 7, rows: 4, Ink); // blowhole
        Buildings.Aquarium.BuildWhaleTail(mesh.At(0, 0.1f, -1.5f), size: 0.65f, colour);
    }

    /// <summary>A large ship on the sea floor, deep enough for boats to sail over it.</summary>
    static void BuildWreck(MeshBuilder mesh)
    {
        var hull = mesh.Scale(2.3f, 0.6f, 2.3f);
        BoatMesh.BuildHull(hull, Wood, DarkRed, DarkWood);
        for (var i = 0; i < 5; i++) // planks across the hull
        {
            var width = 0.6f - 0.06f * MathF.Abs(i - 2);
            hull.At(0, 0.12f, i * 0.22f - 0.5f).Block(width, height: 0.05f, 0.06f, bevel: 0.01f, i % 2 == 0 ? LightWood : Wood);
        }

        // fallen mast and its torn sail
        mesh.Bar(new(0, 0.2f, -0.6f), new(1.9f, 0.12f, 0.5f), radius: 0.08f, segments: 7, LightWood);
        Vector2[] sail =
        [
            new(-0.7f, 0), new(0.7f, 0), new(0.62f, 0.5f), new(0.42f, 0.4f), new(0.3f, 0.8f), new(0.04f, 0.62f), new(-0.16f, 1),
            new(-0.36f, 0.84f), new(-0.62f, 1.1f),
        ];
        mesh.At(0.95f, 0, 0).TurnY(-30).Patch(sail, height: 0.16f, Red.Mix(Rose, 0.3f));
    }
}
