using Content.World.Life;
using static Content.World.Kit.Palette;
using static Content.World.Seas.Art.Reefs;

namespace Content.World.Seas.Art;

/// <summary>A sea at night, with jellyfish, mushrooms and corals that glow.</summary>
static class MoonlitBay
{
    static readonly Colour dark = DarkTile.Mix(Ink, 0.25f);
    static readonly WaterColours water = SeaTheme.Colours(0x4FC3E8, 0x2A3F98);

    public static readonly SeaTheme Theme = new(Build, water, AddLife) { SunTone = new(0.74f, 0.8f, 1.04f) };

    static void Build(MeshBuilder mesh)
    {
        (float X, float Z, float Size)[] rocks =
        [
            (-4.15f, 5.8f, 1.1f), (4.15f, 3.6f, 1.05f), (-4.1f, -0.4f, 0.9f), (4.05f, -3.4f, 0.95f), (-4.15f, -6.2f, 1.1f),
            (4.1f, -7.8f, 1),
        ];
        for (var i = 0; i < rocks.Length; i++)
        {
            var (x, z, size) = rocks[i];
            var rock = mesh.At(x, -0.3f, z).Scale(size);
            rock.Rock(0.8f, height: 0.7f, 0.7f, dark, seed: i + 60);
            BuildMushrooms(rock.At(-MathF.Sign(x) * 0.42f, 0.4f, -0.25f)); // on the side towards the middle of the sea
        }
        (float X, float Z)[] banks = [(1.9f, 6), (-2, 2.5f), (2, -0.4f), (-1.9f, -4.2f)];
        foreach (var (i, (x, z)) in banks.Index())
            mesh.Shallows(x, z, radiusX: 2.6f, radiusZ: 1.9f, yaw: i * 35, Shallow.Mix(Foam, 0.3f), water.Sea);

        // a reef on each bank
        mesh.AnemoneReef(1.9f, 6, size: 1.15f, Blush, Shallow);
        mesh.RoseReef(-2, 2.5f, size: 1.2f, Shallow, Blush);
        mesh.TubeReef(2, -0.4f, size: 1.2f, Blush, Shallow);
        mesh.BranchReef(-1.9f, -4.2f, size: 1.15f, Shallow, Blush);
    }

    static void AddLife(SceneObject sea)
    {
        sea.AddShoal(new(0.6f, 0, 1.8f), fishId: 10037, count: 8, length: 0.44f, seconds: 28);
        for (var i = 0; i < 10; i++)
        {
            var x = i * 2.63f % 6 - 3; // irregular, between -3 and 3
            var water = sea.AddPart("water", new(x, -0.02f, 7.5f - i * 1.55f));
            water.Add<OwnWater>().Size = new(1.4f, 1.6f); // moves the jellyfish to a free area, and keeps fish out of it
            var jellyfish = water.AddPart("jellyfish");
            var drift = jellyfish.Add<Circling>();
            drift.Radii = new(0.5f);
            drift.Seconds = 36 + i;
            drift.Start = i * 0.37f; // each starts at a different point of its loop
            var isPink = i % 2 == 0;
            jellyfish.AddPart("bell", default, Models.Mesh(BuildJellyfish, isPink)).Add<Rocking>().Rise = 0.06f;
        }
    }

    /// <summary>Builds four glowing mushrooms, each smaller than the one before.</summary>
    static void BuildMushrooms(MeshBuilder mesh)
    {
        for (var i = 0; i < 4; i++)
        {
            var mushroom = mesh.At(0.2f * (i % 2) - 0.1f, -0.05f * i, 0.17f * i - 0.25f).Glow(210);
            BuildMushroom(mushroom, height: 0.42f - 0.07f * i, i % 2 == 0 ? Shallow : Pink);
        }
    }

    static void BuildMushroom(MeshBuilder mesh, float height, Colour colour)
    {
        mesh.Cylinder(0.035f, 0.025f, height, segments: 6, Foam);
        mesh.At(0, height, 0).Lathe(segments: 10, profile: [(0.15f, -0.03f), (0.14f, 0.03f), (0.08f, 0.09f), (0, 0.11f)], colour);
    }

    static void BuildJellyfish(MeshBuilder mesh, bool isPink)
    {
        var colour = isPink ? Pink : Shallow;
        var bell = mesh.Glow(230);
        bell.Lathe(segments: 12, profile: [(0.2f, -0.06f), (0.19f, 0.02f), (0.12f, 0.1f), (0, 0.13f)],
            colour, colour.Mix(Foam, 0.35f), colour.Mix(Foam, 0.6f));
        for (var i = 0; i < 6; i++) // tentacles
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 6);
            var top = new Vector3(cosine * 0.15f, -0.05f, sine * 0.15f);
            var bend = new Vector3(cosine * 0.19f, -0.16f, sine * 0.19f);
            var tip = new Vector3(cosine * 0.15f, -0.28f, sine * 0.15f);
            bell.Tube([top, bend, tip], radius: 0.016f, segments: 4, colour, endRadius: 0.006f);
        }
    }
}
