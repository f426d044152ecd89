using static Content.World.Kit.Palette;

namespace Content.World.Seas.Art;

/// <summary>
/// Four kinds of reefs, each about two units wide, on the sand banks of <see cref="SeaBed"/>. They are flat enough for all ships to sail
/// over them.
/// </summary>
static class Reefs
{
    /// <summary>Colours that stay clear under blue water, where orange and brick red turn brown.</summary>
    public static readonly Colour Rose = 0xFF4E78, Blush = 0xFF9CC0, Violet = 0xA070E8;

    /// <summary>Branched corals with small rose corals in front of them.</summary>
    public static void BranchReef(this MeshBuilder mesh, float x, float z, float size, Colour branches, Colour roses)
    {
        var reef = mesh.PlaceReef(x, z, size);
        reef.At(0, 0, -0.14f).Branches(0.98f, forks: 2, branches);
        reef.At(0.58f, 0, -0.24f, yaw: 16).Branches(0.66f, forks: 1, branches.Mix(roses, 0.4f));
        reef.At(-0.5f, 0, -0.24f, yaw: -6).Branches(0.64f, forks: 1, branches.Mix(roses, 0.4f));
        reef.At(0.26f, 0, -0.44f).Rosette(0.26f, roses);
        reef.At(-0.22f, 0, -0.5f).Rosette(0.19f, roses);
    }

    /// <summary>Rose corals between branched ones.</summary>
    public static void RoseReef(this MeshBuilder mesh, float x, float z, float size, Colour roses, Colour branches)
    {
        var reef = mesh.PlaceReef(x, z, size);
        reef.At(0.56f, 0, 0.12f, yaw: 20).Branches(0.7f, forks: 1, branches);
        reef.At(-0.7f, 0, 0, yaw: -24).Branches(0.58f, forks: 1, branches);
        reef.At(-0.1f, 0, 0.08f).Rosette(0.58f, roses);
        reef.At(0.5f, 0, -0.22f).Rosette(0.34f, roses.Mix(branches, 0.3f));
        reef.At(-0.5f, 0, -0.4f).Rosette(0.25f, roses.Mix(branches, 0.15f));
    }

    /// <summary>A group of open tubes between rose corals.</summary>
    public static void TubeReef(this MeshBuilder mesh, float x, float z, float size, Colour tubes, Colour roses)
    {
        var reef = mesh.PlaceReef(x, z, size);
        (float X, float Z, float Radius)[] places =
        [
            (0, 0.3f, 0.19f), (0.34f, 0.2f, 0.16f), (-0.33f, 0.22f, 0.17f), (0.12f, -0.04f, 0.15f), (-0.18f, -0.08f, 0.13f),
            (0.42f, -0.12f, 0.11f), (0.2f, -0.32f, 0.1f),
        ];
        foreach (var (i, tube) in places.Index())
            reef.At(tube.X, 0, tube.Z).Sponge(tube.Radius, height: 1.5f * tube.Radius, tubes.Mix(Foam, i % 3 * 0.12f));
        reef.At(-0.54f, 0, -0.2f).Rosette(0.3f, roses);
        reef.At(0.74f, 0, 0.06f).Rosette(0.22f, roses);
    }

    /// <summary>Anemones between branched corals.</summary>
    public static void AnemoneReef(this MeshBuilder mesh, float x, float z, float size, Colour anemones, Colour branches)
    {
        var reef = mesh.PlaceReef(x, z, size);
        reef.At(0.5f, 0, 0.16f, yaw: 20).Branches(0.7f, forks: 1, branches);
        reef.At(-0.72f, 0, 0.06f, yaw: -20).Branches(0.58f, forks: 1, branches);
        reef.At(-0.1f, 0, 0.1f).Anemone(0.52f, anemones);
        reef.At(0.55f, 0, -0.22f).Anemone(0.34f, anemones.Mix(Foam, 0.15f));
        reef.At(-0.55f, 0, -0.4f).Anemone(0.27f, anemones.Mix(Foam, 0.15f));
    }

    /// <summary>Returns the place on the sand where the corals of a reef stand.</summary>
    static MeshBuilder PlaceReef(this MeshBuilder mesh, float x, float z, float size)
    {
        const float height = 0.95f; // the same for all sizes, because ships must not touch a large reef
        return mesh.At(x, SeaBed.Top - 0.04f, z).Scale(size, height, size).Glow(230);
    }

    /// <summary>A coral with thick branches and light tips. It leans far back, so that the camera sees its whole outline.</summary>
    /// <param name="forks">how many times each branch forks</param>
    static void Branches(this MeshBuilder mesh, float size, int forks, Colour colour)
    {
        var plane = mesh.At(0, 0.05f, 0).TurnX(78).Scale(size);
        foreach (var angle in (float[])[-52, 0, 52]) Grow(default, angle, length: 0.42f, radius: 0.09f, forks);

        // angle: in degrees, from y towards x
        void Grow(Vector3 foot, float angle, float length, float radius, int forks)
        {
            var (sine, cosine) = MathF.SinCos(angle * MathF.PI / 180);
            var end = foot + new Vector3(sine, cosine, 0) * length;
            plane.Bar(foot, end, radius, segments: 5, colour.Mix(Foam, 0.25f * end.Y));
            if (forks == 0)
            {
                plane.At(end).Ball(1.1f * radius, segments: 6, rows: 4, colour.Mix(Foam, 0.55f)); // tip
                return;
            }
            foreach (var side in Sides) Grow(end, angle + side * 25, length * 0.66f, radius * 0.85f, forks - 1);
        }
    }

    /// <summary>A coral of wavy plates with light edges, nested like the petals of a rose.</summary>
    static void Rosette(this MeshBuilder mesh, float radius, Colour colour)
    {
        // from the widest and lowest plate to the narrowest and highest; sizes are shares of the radius
        (float Reach, float Height)[] plates = [(1, 0.2f), (0.72f, 0.28f), (0.46f, 0.36f), (0.22f, 0.42f)];
        foreach (var (i, (reach, height)) in plates.Index())
            mesh.Surface(stepsU: 32 - 6 * i, stepsV: 4, (u, v) => PlatePoint(u, v, i, reach, height), PlateColour, Vector3.UnitY);

        // v: 0 in the middle, 1 at the edge
        Vector3 PlatePoint(float u, float v, int plate, float reach, float height)
        {
            var (sine, cosine) = MathF.SinCos(u * MathF.Tau);
            var wave = v * MathF.Sin((u * (7 - plate) + plate * 0.3f) * MathF.Tau); // strongest at the edge: 7 waves on the first plate
            var distance = radius * reach * v * (1 + 0.07f * wave);
            var y = radius * (height - 0.12f * (1 - v * v) + 0.03f * wave); // lowest in the middle
            return new(cosine * distance, y, sine * distance);
        }

        Colour PlateColour(float u, float v) => v < 0.9f ? colour.Times(0.72f + 0.3f * v) : colour.Mix(Foam, 0.5f);
    }

    /// <summary>A tube-shaped sponge, open at the top.</summary>
    static void Sponge(this MeshBuilder mesh, float radius, float height, Colour colour)
    {
        var floor = height * 0.5f; // inside the tube
        mesh.Lathe(
            segments: 14,
            profile: [(radius * 0.8f, 0), (radius, height), (radius * 0.68f, height + 0.02f), (radius * 0.5f, floor), (0, floor)],
            colour, colour.Mix(Foam, 0.5f), // outside and rim
            colour.Times(0.6f), colour.Times(0.5f)); // inside
    }

    /// <summary>Two circles of thick, soft arms with light tips.</summary>
    static void Anemone(this MeshBuilder mesh, float radius, Colour colour)
    {
        (int Arms, float Reach, float Height)[] circles = [(11, 0.86f, 0.12f), (6, 0.44f, 0.38f)];
        foreach (var (arms, reach, height) in circles)
            for (var i = 0; i < arms; i++)
            {
                var (sine, cosine) = MathF.SinCos(i * MathF.Tau / arms);
                var tip = new Vector3(cosine * reach, height, sine * reach) * radius;
                mesh.Bar(tip * 0.2f, tip, radius: 0.15f * radius, segments: 5, colour.Times(0.8f + 0.4f * height));
                mesh.At(tip).Ball(0.18f * radius, segments: 7, rows: 5, colour.Mix(Foam, 0.3f));
            }
    }
}
