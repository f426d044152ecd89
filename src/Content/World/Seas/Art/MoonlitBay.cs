using Content.World.Life;
using static Content.World.Kit.Palette;

namespace Content.World.Seas.Art;

/// <summary>A bay that shines by itself at night: jellyfish, corals and the sand they light.</summary>
static class MoonlitBay
{
    static readonly Colour dark = DarkTile.Mix(Ink, 0.25f);
    static readonly WaterColours water = SeaTheme.Colours(0x4FC3E8, 0x2A3F98);

    public static readonly SeaTheme Theme = new(Build, water, AddLife) { SunTone = new(0.74f, 0.8f, 1.04f) };

    static void Build(MeshBuilder mesh)
    {
        var rocks = ((float X, float Z, float Size)[])[(-4.15f, 5.8f, 1.1f), (4.15f, 3.6f, 1.05f), (-4.1f, -0.4f, 0.9f), (4.05f, -3.4f, 0.95f), (-4.15f, -6.2f, 1.1f), (4.1f, -7.8f, 1)];
        for (var i = 0; i < rocks.Length; i++)
        {
            var (x, z, size) = rocks[i];
            var rock = mesh.At(x, -0.3f, z).Scale(size);
            rock.Rock(0.8f, 0.7f, 0.7f, dark, i + 60);
            var garden = rock.At(-MathF.Sign(x) * 0.42f, 0.4f, -0.25f).Glow(210);
            for (var j = 0; j < 4; j++) Mushroom(garden.At(0.2f * (j % 2) - 0.1f, -0.05f * j, 0.17f * j - 0.25f), 0.42f - 0.07f * j, j % 2 == 0 ? Shallow : Pink);
        }
        foreach (var (i, x, z) in SeaBed.Scatter(7))
        {
            mesh.Shallows(x, z, 2.5f, 1.4f, i * 35, Shallow.Mix(Foam, 0.3f), water.Sea);
            mesh.Reef(x + 0.4f, z, 1.3f, i * 3, Tile, Shallow, Pink, Foam.Mix(Cloth, 0.25f));
        }
    }

    static void AddLife(SceneObject sea)
    {
        for (var i = 0; i < 10; i++)
        {
            var jellyfish = sea.AddPart("jellyfish", new(i * 2.63f % 6 - 3, -0.02f, 7.5f - i * 1.55f));
            var drift = jellyfish.Add<Circling>();
            (drift.Radii, drift.Seconds, drift.Start) = (new(0.5f, 0.7f), 36 + i, i * 0.37f);
            jellyfish.AddPart("bell", default, Models.Mesh(Jellyfish, i % 2 == 0)).Add<Rocking>().Rise = 0.06f;
        }
        sea.AddShoal(new(0.6f, 0, 1.8f), 10037, 8, 0.44f, 28);
    }

    static void Mushroom(MeshBuilder mesh, float height, Colour colour)
    {
        mesh.Cylinder(0.035f, 0.025f, height, 6, Foam);
        mesh.At(0, height, 0).Lathe(10, [(0.15f, -0.03f), (0.14f, 0.03f), (0.08f, 0.09f), (0, 0.11f)], colour);
    }

    static void Jellyfish(MeshBuilder mesh, bool isPink)
    {
        var colour = isPink ? Pink : Shallow;
        var bell = mesh.Glow(230);
        bell.Lathe(12, [(0.2f, -0.06f), (0.19f, 0.02f), (0.12f, 0.1f), (0, 0.13f)], colour, colour.Mix(Foam, 0.35f), colour.Mix(Foam, 0.6f));
        for (var i = 0; i < 6; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 6);
            bell.Tube([new(cosine * 0.15f, -0.05f, sine * 0.15f), new(cosine * 0.19f, -0.16f, sine * 0.19f), new(cosine * 0.15f, -0.28f, sine * 0.15f)], 0.016f, 4, colour, 0.006f);
        }
    }
}
