using static Content.World.Kit.Palette;

namespace Content.World.Seas.Art;

/// <summary>A huge dragon on the sea floor, seen from above. Boats sail over it.</summary>
static class JadeDragon
{
    /// <summary>From the tail to the neck.</summary>
    static readonly Vector3[] spine = Curves.Through(SeaPlan.OnWater(
        (-2.6f, 7.4f), (-0.8f, 7.3f), (1.5f, 6.5f), (2.45f, 4.7f), (1.1f, 3.2f), (-1, 2.3f), (-2.1f, 0.6f), (-1.6f, -1.2f),
        (-0.2f, -2.1f), (0.2f, -3.1f)));

    static readonly Colour dark = Turquoise.Mix(Sea, 0.35f), bright = Shallow.Mix(Turquoise, 0.35f), gold = Gold.Mix(Cream, 0.2f);

    /// <param name="halo">colour of the water around the dragon</param>
    public static void Build(MeshBuilder mesh, Colour halo)
    {
        mesh = mesh.At(0, SeaBed.Top, 0).Glow(200);
        BuildHalo(mesh, halo);
        (float Share, int Side)[] legs = [(0.34f, 1), (0.42f, -1), (0.85f, -1)]; // where on the spine, and on which side of it
        foreach (var (share, side) in legs) BuildLeg(OnSpine(mesh, share), side, halo);
        BuildBody(mesh);
        BuildHead(OnSpine(mesh, 1).Scale(1.25f));
    }

    /// <summary>
    /// Bright ground around the dragon. It extends farther towards the player, because the water is clear only directly above the ground,
    /// and the camera looks through it at an angle.
    /// </summary>
    static void BuildHalo(MeshBuilder mesh, Colour colour)
    {
        var ground = mesh.At(0, -0.03f, -0.25f).Glow(255);
        ground.Surface(stepsU: 60, stepsV: 1, (u, v) => BodyPoint(u, v, HalfWidth(u) + 0.35f), (_, _) => colour, facing: Vector3.UnitY);
        ground.At(0.2f, 0, -3.6f).Disc(1.8f, height: 0, segments: 24, colour); // around the head
    }

    /// <summary>Scales in two shades, and a golden crest along the back.</summary>
    static void BuildBody(MeshBuilder mesh)
    {
        const int Rows = 84, Columns = 8;
        mesh.Cells(Rows, Columns, PointAt, ScaleColour, outward: _ => Vector3.UnitY);
        for (var i = 2; i < Rows; i += 2)
        {
            var share = i / (float)Rows;
            var halfWidth = 0.2f * HalfWidth(share);
            OnSpine(mesh, share).At(0, 0.06f, 0)
                .Triangle(new(-halfWidth, 0, 0.12f), new(halfWidth, 0, 0.12f), new(0, 0, -0.3f), gold, facing: Vector3.UnitY);
        }

        // the rows of scales bend back towards both sides
        static Vector3 PointAt(float u, float v)
        {
            var share = u - 0.03f * MathF.Abs(v * 2 - 1);
            return BodyPoint(share, v, HalfWidth(share)) + new Vector3(0, 0.05f * MathF.Sin(v * MathF.PI), 0);
        }

        static Colour ScaleColour(float u, float v)
        {
            var isBright = ((int)(u * Rows) + (int)(v * Columns)) % 2 == 0;
            return isBright ? bright : dark;
        }
    }

    /// <summary>A leg with four claws.</summary>
    /// <param name="side">-1 or 1</param>
    static void BuildLeg(MeshBuilder mesh, int side, Colour halo)
    {
        var foot = mesh.At(side * 1.05f, 0, 0.25f);
        foot.At(0, -0.03f, 0).Glow(255).Disc(0.65f, height: 0, segments: 16, halo);
        mesh.SmoothTube(
            [new(side * 0.35f, 0, 0), new(side * 0.85f, 0, -0.1f), new(side * 1.05f, 0, 0.25f)],
            radius: 0.16f, segments: 6, bright, endRadius: 0.12f);
        for (var i = 0; i < 4; i++)
            foot.TurnY(side * (i * 40 - 40)).Tube([default, new(0, 0, 0.34f)], radius: 0.07f, segments: 5, gold, endRadius: 0.01f);
    }

    /// <summary>
    /// A head that faces +z. Its eyes, antlers and whiskers are high enough for <see cref="FreeWater"/> to keep fish away from the face.
    /// </summary>
    static void BuildHead(MeshBuilder mesh)
    {
        for (var i = 0; i < 9; i++) // mane
            mesh.TurnY(180 + (i - 4) * 27).Triangle(
                new(-0.2f, 0, 0.4f), new(0.2f, 0, 0.4f), new(0, 0, 1.15f), i % 2 == 0 ? gold : Orange, facing: Vector3.UnitY);

        // cheeks, forehead and snout
        mesh.At(0, 0, 0.2f).Ball(0.68f, 0.05f, 0.6f, segments: 18, rows: 6, dark);
        mesh.At(0, 0.015f, 0.15f).Ball(0.5f, 0.05f, 0.6f, segments: 18, rows: 6, bright);
        mesh.At(0, 0.01f, 0.85f).Ball(0.46f, 0.05f, 0.44f, segments: 16, rows: 6, dark);
        mesh.At(0, 0.025f, 0.82f).Ball(0.38f, 0.05f, 0.4f, segments: 16, rows: 6, Shallow);

        foreach (var side in Sides)
        {
            // antler
            mesh.SmoothTube(
                [new(side * 0.25f, 0.04f, 0), new(side * 0.5f, 0.04f, -0.6f), new(side * 0.95f, 0.04f, -1.1f)],
                radius: 0.08f, segments: 6, Cream, endRadius: 0.03f);
            mesh.Tube(
                [new(side * 0.52f, 0.04f, -0.62f), new(side * 0.95f, 0.04f, -0.6f)], radius: 0.06f, segments: 6, Cream, endRadius: 0.03f);

            // whisker
            mesh.SmoothTube(
                [new(side * 0.3f, 0.02f, 1), new(side * 0.9f, 0.02f, 1.15f), new(side * 1.2f, 0.02f, 0.6f), new(side * 1.6f, 0.02f, 0.5f)],
                radius: 0.06f, segments: 5, gold, endRadius: 0.02f);

            // eye and nostril
            mesh.At(side * 0.38f, 0.05f, 0.4f).Ball(0.18f, 0.03f, 0.18f, segments: 12, rows: 5, Foam);
            mesh.At(side * 0.36f, 0.07f, 0.47f).Ball(0.1f, 0.02f, 0.1f, segments: 10, rows: 4, Ink);
            mesh.At(side * 0.15f, 0.07f, 1.02f).Ball(0.06f, 0.02f, 0.08f, segments: 8, rows: 4, Pine);
        }
    }

    /// <summary>Returns a mesh builder at a point of the spine, with its z axis pointing towards the head.</summary>
    /// <param name="share">0 at the tail, 1 at the neck</param>
    static MeshBuilder OnSpine(MeshBuilder mesh, float share)
    {
        var (place, direction) = SpineAt(share);
        return mesh.At(place.X, 0, place.Z, yaw: MathF.Atan2(direction.X, direction.Z) * 180 / MathF.PI);
    }

    /// <summary>Returns a point of the body.</summary>
    /// <param name="share">0 at the tail, 1 at the neck</param>
    /// <param name="across">0 at one side of the body, 1 at the other</param>
    static Vector3 BodyPoint(float share, float across, float halfWidth)
    {
        var (place, direction) = SpineAt(share);
        var fromMiddle = (across * 2 - 1) * halfWidth;
        return place + new Vector3(direction.Z, 0, -direction.X) * fromMiddle;
    }

    static float HalfWidth(float share) => 0.06f + 0.5f * MathF.Sqrt(Math.Clamp(share * 1.8f, 0, 1));

    /// <summary>Returns a place on the spine, interpolated between two of its points, and the direction towards the head.</summary>
    /// <param name="share">0 at the tail, 1 at the neck</param>
    static (Vector3 Place, Vector3 Direction) SpineAt(float share)
    {
        var position = Math.Clamp(share, 0, 1) * (spine.Length - 1); // 2.5: halfway between points 2 and 3
        var index = Math.Min((int)position, spine.Length - 2); // at the neck, the last piece of the spine
        var toNext = spine[index + 1] - spine[index];
        var place = spine[index] + toNext * (position - index);
        return (place, Vector3.Normalize(toNext));
    }
}
