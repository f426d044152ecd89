using static Content.World.Kit.Palette;

namespace Content.World.Kit;

/// <summary>Trees, flowers, grass and rocks. The seed makes each of them a little different.</summary>
public static class Plants
{
    static readonly (float X, float Y, float Z, float Size)[] pineBranches =
    [
        (0.62f, 1, -0.15f, 0.95f), (-0.62f, 1.3f, 0.1f, 0.95f), (0.05f, 1.25f, 0.55f, 0.8f),
        (0.5f, 1.7f, 0.2f, 0.85f), (-0.25f, 1.85f, -0.2f, 0.8f), (0.05f, 2.15f, 0.02f, 1),
    ];

    /// <summary>The balls of leaves that make up the crown of a round tree.</summary>
    static readonly (float X, float Y, float Z, float Radius, float Brightness)[] crownBalls =
    [
        (0, 1.3f, 0, 0.5f, 1), (0.38f, 1.12f, -0.12f, 0.34f, 0.96f), (-0.36f, 1.1f, -0.05f, 0.36f, 0.9f),
        (0.05f, 1.12f, -0.36f, 0.34f, 1.02f), (-0.1f, 1.62f, -0.05f, 0.32f, 1.1f),
    ];

    public static void PineTree(this MeshBuilder mesh, float size, int seed)
    {
        var tree = mesh.Scale(size).TurnY(new Random(seed).Between(0, 360));
        Vector3[] trunk =
            [new(0, -0.1f, 0), new(0.06f, 0.5f, 0.02f), new(-0.05f, 1.05f, 0.05f), new(0.1f, 1.6f, 0), new(0.08f, 2, -0.02f)];
        tree.Tube(trunk, radius: 0.13f, segments: 7, DarkWood.Mix(Earth, 0.25f), endRadius: 0.05f);

        foreach (var (x, y, z, branchSize) in pineBranches)
        {
            // a flat cushion of needles with three smaller ones on it
            var needles = tree.At(x, y, z).Sway(10);
            needles.Ball(0.5f * branchSize, 0.13f * branchSize, 0.42f * branchSize,
                segments: 12, rows: 6, Pine.Times(1.25f), below: Pine.Times(0.8f));
            for (var i = 0; i < 3; i++)
            {
                var angle = i * 2.1f + branchSize * 9; // a third of a turn apart, shifted by the size of the branch
                needles.At(MathF.Cos(angle) * 0.22f * branchSize, 0.07f * branchSize, MathF.Sin(angle) * 0.19f * branchSize)
                    .Ball(0.25f * branchSize, 0.11f * branchSize, 0.22f * branchSize,
                        segments: 10, rows: 5, Leaf.Mix(Pine, 0.25f), below: Pine);
            }

            // the branch, from the trunk to the needles
            tree.Bar(new(trunk[2].X, y - 0.25f, trunk[2].Z), new(x * 0.8f, y - 0.05f, z * 0.8f), radius: 0.035f, segments: 5, DarkWood);
        }
    }

    public static void RoundTree(this MeshBuilder mesh, float size, Colour? leaves = null)
    {
        var tree = mesh.Scale(size);
        var green = leaves ?? Grass.Mix(Leaf, 0.45f);
        var bark = Wood.Times(0.85f);
        tree.Tube([new(0, -0.1f, 0), new(0.03f, 0.5f, 0), new(0, 0.9f, 0)], radius: 0.11f, segments: 7, bark, endRadius: 0.07f);
        tree.Bar(new(0, 0.5f, 0), new(0.3f, 0.95f, 0.05f), radius: 0.045f, segments: 5, bark); // branch
        foreach (var (x, y, z, radius, brightness) in crownBalls)
        {
            var place = tree.At(x, y, z).Sway(14);
            place.Ball(radius, radius * 0.86f, radius, segments: 10, rows: 8,
                green.Times(brightness), below: green.Times(brightness * 0.8f));
        }
    }

    public static void BananaTree(this MeshBuilder mesh, float size, int seed)
    {
        var random = new Random(seed);
        var tree = mesh.Scale(size).TurnY(random.Between(0, 360));
        tree.Tube([new(0, -0.05f, 0), new(0.02f, 0.5f, 0), new(0, 0.95f, 0.02f)],
            radius: 0.1f, segments: 7, Lime.Mix(Straw, 0.4f), endRadius: 0.07f); // stem
        for (var i = 0; i < 8; i++) // leaves, alternately steep and flat
        {
            var leaf = tree.At(0, 0.92f, 0).TurnY(i * 45 + random.Between(-10, 10)).Sway(26);
            var length = random.Between(0.95f, 1.2f);
            var isUpper = i % 2 == 0;
            var rise = isUpper ? random.Between(0.42f, 0.55f) : random.Between(0.15f, 0.28f);
            var green = isUpper ? Leaf.Times(1.12f) : Leaf.Mix(Lime, 0.35f);
            leaf.Surface(stepsU: 8, stepsV: 2, LeafPoint, LeafColour, facing: Vector3.UnitY, bothSides: true);

            Vector3 LeafPoint(float along, float across)
            {
                var isStalk = along < 0.08f;
                var bulge = MathF.Sin(MathF.Min(1, along * 1.02f + 0.06f) * MathF.PI * 0.97f); // 1 in the middle, almost 0 at the ends
                var halfWidth = 0.19f * MathF.Pow(bulge, 0.7f) * (isStalk ? 0.2f : 1);
                var x = (across * 2 - 1) * halfWidth;
                var height = rise * MathF.Sin(along * 2.2f) - 0.42f * along * along * along; // rises, then hangs down
                return new(x, height - MathF.Abs(x) * 0.35f, length * along);
            }

            Colour LeafColour(float _, float across) => green.Times(across == 0.5f ? 1.25f : 1); // the middle is lighter
        }
        for (var i = 0; i < 6; i++) // a bunch of bananas
        {
            var banana = tree.At(0.14f, 0.72f, -0.08f).TurnY(i * 60).At(0.07f, -0.03f * (i % 2), 0).TurnZ(25);
            banana.Ball(0.03f, 0.09f, 0.03f, segments: 5, rows: 4, Gold);
        }
    }

    /// <summary>A coconut palm that leans to +z.</summary>
    public static void PalmTree(this MeshBuilder mesh, float size, int seed)
    {
        var random = new Random(seed);
        var tree = mesh.Scale(size);
        for (var i = 0; i < 9; i++) // sections of the stem, alternately dark and light
        {
            var colour = i % 2 == 0 ? Wood : LightWood.Times(0.92f);
            tree.Bar(StemPoint(i / 9f), StemPoint((i + 1) / 9f), radius: 0.1f - 0.006f * i, segments: 7, colour);
        }

        var crown = tree.At(StemPoint(1));
        for (var i = 0; i < 3; i++) crown.TurnY(i * 120).At(0.09f, -0.08f, 0).Ball(0.075f, segments: 7, rows: 6, DarkWood); // coconuts
        for (var i = 0; i < 9; i++) // leaves
        {
            var length = random.Between(0.85f, 1.05f);
            var green = i % 2 == 0 ? Leaf.Times(1.1f) : Leaf.Mix(Lime, 0.4f);
            var leaf = crown.TurnY(i * 40 + random.Between(-8, 8)).Sway(26);
            leaf.Surface(stepsU: 9, stepsV: 2, LeafPoint, LeafColour, facing: Vector3.UnitY, bothSides: true);

            Vector3 LeafPoint(float along, float across)
            {
                var isNotch = (int)(along * 9.01f) % 2 == 1; // cuts the edge into fingers
                var bulge = MathF.Max(0, MathF.Sin((0.06f + along * 0.94f) * MathF.PI)); // 1 in the middle, almost 0 at the ends
                var halfWidth = 0.2f * MathF.Sqrt(bulge) * (isNotch ? 0.62f : 1);
                var x = (across * 2 - 1) * halfWidth;
                var height = 0.3f * MathF.Sin(along * 2.6f) - 0.55f * along * along * along; // rises, then hangs down
                return new(x, height - MathF.Abs(x) * 0.5f, length * along);
            }

            Colour LeafColour(float _, float across) => green.Times(across == 0.5f ? 1.22f : 1); // the middle is lighter
        }

        // from the ground (0) to the crown (1)
        static Vector3 StemPoint(float share) => new(0.08f * MathF.Sin(share * 4), 1.75f * share - 0.1f, 0.75f * share * share);
    }

    public static void Bamboo(this MeshBuilder mesh, float size, int stems, int seed)
    {
        const int Sections = 6; // of each stem
        var random = new Random(seed);
        for (var i = 0; i < stems; i++)
        {
            // the stems stand at random in a circle and lean outwards
            var angle = random.Between(0, 6.28f);
            var distance = MathF.Sqrt(random.Between(0, 1)) * 0.5f;
            var height = random.Between(1.9f, 2.9f);
            var outward = new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle));
            var lean = outward * random.Between(0.1f, 0.45f);

            // a stem with a ring at each knot
            var knots = Enumerable.Range(0, Sections + 1).Select(knot => KnotAt(knot / (float)Sections)).ToArray();
            var green = (i % 3 == 0 ? Lime : Grass).Times(random.Between(0.85f, 1.05f));
            var stem = mesh.Scale(size).Sway(8);
            stem.Tube(knots, radius: 0.042f, segments: 6, green, endRadius: 0.022f);
            for (var knot = 1; knot < Sections; knot++)
                stem.At(knots[knot]).Lathe(segments: 6, profile: [(0.03f, -0.018f), (0.05f, 0), (0.03f, 0.018f)], green.Times(0.72f));

            // leaves on the upper half, with more of them at the tip
            for (var knot = 3; knot <= Sections; knot++)
            {
                var leaves = knot == Sections ? 6 : 4;
                for (var j = 0; j < leaves; j++)
                {
                    var leaf = stem.At(knots[knot]).TurnY(random.Between(0, 360)).TurnX(random.Between(-10, 45)).Sway(30);
                    var length = random.Between(0.3f, 0.46f);
                    leaf.Sheet(default, new(0.055f, 0, length * 0.45f), new(0, -0.04f, length), new(-0.055f, 0, length * 0.45f),
                        Leaf.Mix(Lime, random.Between(0, 0.6f)));
                }
            }

            Vector3 KnotAt(float share) => outward * distance + lean * share * share + new Vector3(0, height * share - 0.1f, 0);
        }
    }

    /// <summary>A tuft of grass.</summary>
    public static void Tuft(this MeshBuilder mesh, float size, int seed, Colour? colour = null)
    {
        var random = new Random(seed);
        var green = colour ?? Leaf.Mix(Lime, 0.4f);
        for (var i = 0; i < 6; i++)
        {
            var blade = mesh.TurnY(i * 60 + random.Next(40)).TurnX(18 + random.Next(26)).Sway(20);
            var height = size * random.Between(0.16f, 0.26f);
            blade.Sheet(new(-0.025f * size, 0, 0), new(0.025f * size, 0, 0), new(0.006f, height, 0), new(-0.006f, height, 0),
                green.Times(random.Between(0.85f, 1.15f)));
        }
    }

    public static void Flower(this MeshBuilder mesh, float size, Colour colour)
    {
        var flower = mesh.Scale(size).Sway(20);
        flower.Bar(default, new(0, 0.14f, 0), radius: 0.01f, segments: 4, Leaf); // stem
        var blossom = flower.At(0, 0.15f, 0);
        for (var i = 0; i < 5; i++) blossom.TurnY(i * 72).At(0.035f, 0, 0).Ball(0.03f, 0.012f, 0.024f, segments: 5, rows: 4, colour);
        blossom.Ball(0.02f, 0.018f, 0.02f, segments: 5, rows: 4, Gold);
    }

    public static void Bush(this MeshBuilder mesh, float size, int seed, Colour green)
    {
        var random = new Random(seed);
        for (var i = 0; i < 4; i++) // balls of leaves around the middle
        {
            var angle = i * 1.7f + seed;
            var place = mesh.At(MathF.Cos(angle) * 0.16f * size, 0.1f * size, MathF.Sin(angle) * 0.14f * size);
            place.Ball(0.2f * size, 0.17f * size, 0.19f * size, segments: 8, rows: 6,
                green.Times(random.Between(0.92f, 1.1f)), below: green.Times(0.75f));
        }
    }

    /// <summary>A stone with flat facets, sunk slightly into the ground.</summary>
    public static void Rock(this MeshBuilder mesh, float radiusX, float height, float radiusZ, Colour colour, int seed)
    {
        const int Segments = 8, Rows = 5;
        const float LowestLatitude = -0.35f; // in radians, just below the ground
        var random = new Random(seed);

        // the upper part of an ellipsoid whose corners are randomly moved in and out
        var corners = new Vector3[Rows + 1, Segments];
        for (var row = 0; row <= Rows; row++)
            for (var segment = 0; segment < Segments; segment++)
            {
                var longitude = segment * MathF.Tau / Segments + row * 0.35f; // each row is rotated relative to the one below
                var latitude = LowestLatitude + (MathF.PI / 2 - LowestLatitude) * row / Rows; // up to the top
                var dent = random.Between(0.84f, 1.14f);
                corners[row, segment] = new(
                    MathF.Cos(longitude) * MathF.Cos(latitude) * radiusX * dent,
                    MathF.Sin(latitude) * height * (row == Rows ? 1 : dent), // all corners of the last row coincide at the top
                    MathF.Sin(longitude) * MathF.Cos(latitude) * radiusZ * dent);
            }
        for (var row = 0; row < Rows; row++)
            for (var segment = 0; segment < Segments; segment++)
            {
                var next = (segment + 1) % Segments;
                Vector3 a = corners[row, segment], b = corners[row, next], c = corners[row + 1, next], d = corners[row + 1, segment];
                var outward = (a + b + c + d) / 4 + new Vector3(0, 0.1f, 0);
                var facetColour = colour.Times(random.Between(0.92f, 1.08f));
                mesh.Triangle(a, b, c, facetColour, outward);
                if (row + 1 < Rows) mesh.Triangle(a, c, d, facetColour, outward);
            }
    }

    static float Between(this Random random, float low, float high) => low + (float)random.NextDouble() * (high - low);
}
