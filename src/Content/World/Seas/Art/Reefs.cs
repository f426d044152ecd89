using Content.World.Village;
using static Content.World.Kit.Palette;

namespace Content.World.Seas.Art;

/// <summary>
/// Four kinds of reefs, each about two units wide, on the sand banks of <see cref="SeaBed"/>. They are flat enough for boats to sail over
/// them.
/// </summary>
static class Reefs
{
    /// <summary>Broad fans that face the camera, with small branched corals in front of them.</summary>
    public static void FanReef(this MeshBuilder mesh, float x, float z, float size, Colour stone, Colour fans, Colour branches)
    {
        var reef = mesh.AddStone(x, z, size, stone);
        (float X, float Z, float Size)[] places = [(0.02f, 0.3f, 0.66f), (0.66f, 0.06f, 0.46f), (-0.62f, 0.02f, 0.5f)];
        foreach (var (i, fan) in places.Index())
            reef.At(fan.X, 0, fan.Z).TurnX(66).Fan(fan.Size, fans.Mix(Foam, 0.18f * i));
        reef.At(0.24f, 0.06f, -0.34f).Scale(1.2f).Coral(seed: 1, branches);
        reef.At(-0.24f, 0.03f, -0.44f).Scale(0.95f).Coral(seed: 2, branches.Mix(Foam, 0.25f));
    }

    /// <summary>Round corals with branched ones beside them.</summary>
    public static void DomeReef(this MeshBuilder mesh, float x, float z, float size, Colour stone, Colour domes, Colour branches)
    {
        var reef = mesh.AddStone(x, z, size, stone);
        reef.At(-0.12f, 0, 0.08f).Dome(0.56f, domes);
        reef.At(0.58f, 0, -0.1f).Dome(0.34f, domes.Mix(branches, 0.3f));
        reef.At(-0.62f, 0, -0.3f).Dome(0.25f, domes.Mix(Foam, 0.3f));
        reef.At(0.42f, 0.05f, 0.42f).Scale(1.3f).Coral(seed: 3, branches);
        reef.At(-0.8f, 0.03f, 0.18f).Scale(1.05f).Coral(seed: 4, branches);
    }

    /// <summary>A group of open tubes.</summary>
    public static void TubeReef(this MeshBuilder mesh, float x, float z, float size, Colour stone, Colour tubes, Colour domes)
    {
        var reef = mesh.AddStone(x, z, size, stone);
        (float X, float Z, float Height)[] places =
        [
            (0, 0.26f, 0.36f), (0.27f, 0.12f, 0.3f), (-0.28f, 0.14f, 0.32f), (0.06f, -0.04f, 0.24f), (0.5f, 0.3f, 0.24f),
            (-0.52f, 0.34f, 0.22f), (-0.2f, -0.2f, 0.17f), (0.36f, -0.2f, 0.16f),
        ];
        foreach (var (i, tube) in places.Index())
            reef.At(tube.X, 0, tube.Z).Sponge(0.08f + 0.16f * tube.Height, tube.Height, tubes.Mix(Foam, i % 3 * 0.14f));
        reef.At(-0.66f, 0, -0.14f).Dome(0.24f, domes);
        reef.At(0.74f, 0, 0).Dome(0.18f, domes.Mix(Foam, 0.3f));
    }

    /// <summary>Anemones with branched corals beside them.</summary>
    public static void AnemoneReef(this MeshBuilder mesh, float x, float z, float size, Colour stone, Colour anemones, Colour branches)
    {
        var reef = mesh.AddStone(x, z, size, stone);
        reef.At(-0.1f, 0.02f, 0.14f).Anemone(0.46f, anemones);
        reef.At(0.6f, 0, -0.16f).Anemone(0.32f, anemones.Mix(Foam, 0.25f));
        reef.At(-0.66f, 0, -0.3f).Anemone(0.26f, anemones.Mix(Foam, 0.25f));
        reef.At(0.5f, 0.05f, 0.46f).Scale(1.3f).Coral(seed: 5, branches);
        reef.At(-0.86f, 0.03f, 0.26f).Scale(1.1f).Coral(seed: 6, branches);
    }

    /// <summary>Builds the stone of a reef, and returns the place on the sand where the corals stand.</summary>
    static MeshBuilder AddStone(this MeshBuilder mesh, float x, float z, float size, Colour stone)
    {
        const float height = 0.95f; // the same for all sizes, because boats must not touch a large reef
        var reef = mesh.At(x, SeaBed.Top - 0.04f, z).Scale(size, height, size);
        reef.At(0, -0.08f, 0.05f).Rock(0.62f, height: 0.12f, 0.48f, stone, seed: (int)(x * 10));
        return reef.Glow(230);
    }

    /// <summary>A flat, upright coral with a wavy edge and light ribs.</summary>
    static void Fan(this MeshBuilder mesh, float size, Colour colour)
    {
        const int lobes = 5, steps = 40;
        var edge = Enumerable.Range(0, steps + 1).Select(i => EdgePoint(i / (float)steps));
        Vector2[] outline = [new(-0.06f * size, 0), new(0.06f * size, 0), .. edge];
        mesh.Extrude(outline, thickness: 0.05f, colour, rim: colour.Mix(Foam, 0.45f), bevel: 0.02f);
        for (var i = 0; i < lobes; i++)
        {
            var tip = EdgePoint((i + 0.5f) / lobes) * 0.84f;
            mesh.Bar(new(0, 0.06f * size, -0.03f), new(tip, -0.03f), radius: 0.02f * size, segments: 4, colour.Mix(Foam, 0.35f));
        }

        // share: 0 at the right end of the edge, 1 at the left one
        Vector2 EdgePoint(float share)
        {
            var (sine, cosine) = MathF.SinCos(float.Lerp(0.15f, MathF.PI - 0.15f, share));
            var lobe = MathF.Abs(MathF.Sin(share * lobes * MathF.PI)); // 0 in the notches
            return new Vector2(cosine, sine) * size * (0.8f + 0.2f * MathF.Sqrt(lobe));
        }
    }

    /// <summary>A round coral with grooves from the top to the foot.</summary>
    static void Dome(this MeshBuilder mesh, float radius, Colour colour)
    {
        const int grooves = 9;
        mesh.Surface(stepsU: grooves * 6, stepsV: 8, Shape, GrooveColour, Vector3.UnitY);

        // v: 0 at the foot, 1 at the top
        Vector3 Shape(float u, float v)
        {
            var (sine, cosine) = MathF.SinCos(u * MathF.Tau);
            var (height, distance) = MathF.SinCos(v * MathF.PI / 2);
            var reach = radius * distance * (0.93f + 0.07f * Ridge(u));
            return new(cosine * reach, 0.62f * radius * height, sine * reach);
        }

        Colour GrooveColour(float u, float v) => colour.Times(0.8f).Mix(colour.Mix(Foam, 0.3f * v), Ground.Smooth(-0.6f, 0.5f, Ridge(u)));

        static float Ridge(float u) => MathF.Cos(u * grooves * MathF.Tau); // 1 on a ridge, -1 in a groove
    }

    /// <summary>An open tube.</summary>
    static void Sponge(this MeshBuilder mesh, float radius, float height, Colour colour)
    {
        var floor = height * 0.5f; // inside the tube
        mesh.Lathe(
            segments: 12,
            profile: [(radius * 0.7f, 0), (radius, height), (radius * 0.66f, height + 0.02f), (radius * 0.5f, floor), (0, floor)],
            colour, colour.Mix(Foam, 0.55f), // outside and rim
            colour.Times(0.5f), colour.Times(0.4f)); // inside
    }

    /// <summary>A bush of soft arms with light tips.</summary>
    static void Anemone(this MeshBuilder mesh, float radius, Colour colour)
    {
        const int arms = 34;
        for (var i = 0; i < arms; i++)
        {
            var outward = Spread.Distance((i + 0.5f) / arms); // 0 in the middle, 1 at the edge
            var (sine, cosine) = MathF.SinCos(Spread.Angle(i));
            var foot = new Vector3(cosine, 0, sine) * (radius * outward * 0.5f);
            var tip = foot * 2 + new Vector3(0, radius * (0.5f - 0.36f * outward * outward), 0);
            mesh.Tube([foot, tip], radius: 0.12f * radius, segments: 5, colour.Times(0.85f), endRadius: 0.08f * radius);
            mesh.At(tip).Ball(0.11f * radius, segments: 6, rows: 4, colour.Mix(Foam, 0.65f));
        }
    }
}
