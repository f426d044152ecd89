using static Content.World.Kit.Palette;

namespace Content.World.Kit;

/// <summary>Trees, grass and flowers. The seed makes each one different.</summary>
public static class Plants
{
    static readonly (float X, float Y, float Z, float Spread)[] pineBranches =
        [(0.62f, 1, -0.15f, 0.95f), (-0.62f, 1.3f, 0.1f, 0.95f), (0.05f, 1.25f, 0.55f, 0.8f), (0.5f, 1.7f, 0.2f, 0.85f), (-0.25f, 1.85f, -0.2f, 0.8f), (0.05f, 2.15f, 0.02f, 1)];

    static readonly (float X, float Y, float Z, float Radius, float Light)[] crownBalls =
    [
        (0, 1.3f, 0, 0.5f, 1), (0.38f, 1.12f, -0.12f, 0.34f, 0.96f), (-0.36f, 1.1f, -0.05f, 0.36f, 0.9f),
        (0.05f, 1.12f, -0.36f, 0.34f, 1.02f), (-0.1f, 1.62f, -0.05f, 0.32f, 1.1f),
    ];

    public static void PineTree(this MeshBuilder mesh, float size, int seed)
    {
        var tree = mesh.Scale(size).TurnY(new Random(seed).Between(0, 360));
        Vector3[] trunk = [new(0, -0.1f, 0), new(0.06f, 0.5f, 0.02f), new(-0.05f, 1.05f, 0.05f), new(0.1f, 1.6f, 0), new(0.08f, 2, -0.02f)];
        tree.Tube(trunk, 0.13f, 7, DarkWood.Mix(Earth, 0.25f), 0.05f);

        foreach (var (x, y, z, spread) in pineBranches)
        {
            var needles = tree.At(x, y, z).Sway(10);
            needles.Ball(0.5f * spread, 0.13f * spread, 0.42f * spread, 12, 6, Pine.Times(1.25f), Pine.Times(0.8f));
            for (var i = 0; i < 3; i++)
            {
                var angle = i * 2.1f + spread * 9;
                needles.At(MathF.Cos(angle) * 0.22f * spread, 0.07f * spread, MathF.Sin(angle) * 0.19f * spread)
                    .Ball(0.25f * spread, 0.11f * spread, 0.22f * spread, 10, 5, Leaf.Mix(Pine, 0.25f), Pine);
            }
            tree.Bar(new(trunk[2].X, y - 0.25f, trunk[2].Z), new(x * 0.8f, y - 0.05f, z * 0.8f), 0.035f, 5, DarkWood);
        }
    }

    public static void RoundTree(this MeshBuilder mesh, float size, Colour? leaves = null)
    {
        var tree = mesh.Scale(size);
        var green = leaves ?? Grass.Mix(Leaf, 0.45f);
        tree.Tube([new(0, -0.1f, 0), new(0.03f, 0.5f, 0), new(0, 0.9f, 0)], 0.11f, 7, Wood.Times(0.85f), 0.07f);
        tree.Bar(new(0, 0.5f, 0), new(0.3f, 0.95f, 0.05f), 0.045f, 5, Wood.Times(0.85f));
        foreach (var (x, y, z, radius, light) in crownBalls)
            tree.At(x, y, z).Sway(14).Ball(radius, radius * 0.86f, radius, 10, 8, green.Times(light), green.Times(light * 0.8f));
    }

    public static void BananaTree(this MeshBuilder mesh, float size, int seed)
    {
        var random = new Random(seed);
        var tree = mesh.Scale(size).TurnY(random.Between(0, 360));
        tree.Tube([new(0, -0.05f, 0), new(0.02f, 0.5f, 0), new(0, 0.95f, 0.02f)], 0.1f, 7, Lime.Mix(Straw, 0.4f), 0.07f);
        for (var i = 0; i < 8; i++)
        {
            var leaf = tree.At(0, 0.92f, 0).TurnY(i * 45 + random.Between(-10, 10)).Sway(26);
            var length = random.Between(0.95f, 1.2f);
            var isUpper = i % 2 == 0;
            var rise = isUpper ? random.Between(0.42f, 0.55f) : random.Between(0.15f, 0.28f);
            var green = isUpper ? Leaf.Times(1.12f) : Leaf.Mix(Lime, 0.35f);
            leaf.Surface(8, 2, (t, v) =>
            {
                var width = 0.19f * MathF.Pow(MathF.Sin(MathF.Min(1, t * 1.02f + 0.06f) * MathF.PI * 0.97f), 0.7f) * (t < 0.08f ? 0.2f : 1);
                var x = (v * 2 - 1) * width;
                return new(x, rise * MathF.Sin(t * 2.2f) - 0.42f * t * t * t - MathF.Abs(x) * 0.35f, length * t);
            }, (_, v) => green.Times(v == 0.5f ? 1.25f : 1), Vector3.UnitY, bothSides: true);
        }
        for (var i = 0; i < 6; i++)
            tree.At(0.14f, 0.72f, -0.08f).TurnY(i * 60).At(0.07f, -0.03f * (i % 2), 0).TurnZ(25).Ball(0.03f, 0.09f, 0.03f, 5, 4, Gold);
    }

    /// <summary>A coconut palm that leans to +z.</summary>
    public static void PalmTree(this MeshBuilder mesh, float size, int seed)
    {
        var random = new Random(seed);
        var tree = mesh.Scale(size);
        Vector3 Stem(float share) => new(0.08f * MathF.Sin(share * 4), 1.75f * share - 0.1f, 0.75f * share * share);
        for (var i = 0; i < 9; i++) tree.Bar(Stem(i / 9f), Stem((i + 1) / 9f), 0.1f - 0.006f * i, 7, i % 2 == 0 ? Wood : LightWood.Times(0.92f));

        var crown = tree.At(Stem(1));
        for (var i = 0; i < 3; i++) crown.TurnY(i * 120).At(0.09f, -0.08f, 0).Ball(0.075f, 7, 6, DarkWood);
        for (var i = 0; i < 9; i++)
        {
            var (length, green) = (random.Between(0.85f, 1.05f), i % 2 == 0 ? Leaf.Times(1.1f) : Leaf.Mix(Lime, 0.4f));
            crown.TurnY(i * 40 + random.Between(-8, 8)).Sway(26).Surface(9, 2, (t, v) =>
            {
                // cut into fingers at the edge, and hanging down at the end
                var width = 0.2f * MathF.Sqrt(MathF.Max(0, MathF.Sin((0.06f + t * 0.94f) * MathF.PI))) * ((int)(t * 9.01f) % 2 == 0 ? 1 : 0.62f);
                var x = (v * 2 - 1) * width;
                return new(x, 0.3f * MathF.Sin(t * 2.6f) - 0.55f * t * t * t - MathF.Abs(x) * 0.5f, length * t);
            }, (_, v) => green.Times(v == 0.5f ? 1.22f : 1), Vector3.UnitY, bothSides: true);
        }
    }

    public static void Bamboo(this MeshBuilder mesh, float size, int stems, int seed)
    {
        var random = new Random(seed);
        for (var i = 0; i < stems; i++)
        {
            var angle = random.Between(0, 6.28f);
            var distance = MathF.Sqrt(random.Between(0, 1)) * 0.5f;
            var height = random.Between(1.9f, 2.9f);
            var outward = new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle));
            var lean = outward * random.Between(0.1f, 0.45f);
            var knots = Enumerable.Range(0, 7).Select(k => k / 6f)
                .Select(t => outward * distance + lean * t * t + new Vector3(0, height * t - 0.1f, 0)).ToArray();
            var green = (i % 3 == 0 ? Lime : Grass).Times(random.Between(0.85f, 1.05f));
            var stem = mesh.Scale(size).Sway(8);
            stem.Tube(knots, 0.042f, 6, green, 0.022f);
            for (var k = 1; k < 6; k++) stem.At(knots[k]).Lathe(6, [(0.03f, -0.018f), (0.05f, 0), (0.03f, 0.018f)], green.Times(0.72f));
            for (var k = 3; k <= 6; k++)
                for (var l = 0; l < (k == 6 ? 6 : 4); l++)
                {
                    var leaf = stem.At(knots[k]).TurnY(random.Between(0, 360)).TurnX(random.Between(-10, 45)).Sway(30);
                    var length = random.Between(0.3f, 0.46f);
                    leaf.Sheet(default, new(0.055f, 0, length * 0.45f), new(0, -0.04f, length), new(-0.055f, 0, length * 0.45f), Leaf.Mix(Lime, random.Between(0, 0.6f)));
                }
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
            blade.Sheet(new(-0.025f * size, 0, 0), new(0.025f * size, 0, 0), new(0.006f, height, 0), new(-0.006f, height, 0), green.Times(random.Between(0.85f, 1.15f)));
        }
    }

    public static void Flower(this MeshBuilder mesh, float size, Colour colour)
    {
        var flower = mesh.Scale(size).Sway(20);
        flower.Bar(default, new(0, 0.14f, 0), 0.01f, 4, Leaf);
        var blossom = flower.At(0, 0.15f, 0);
        for (var i = 0; i < 5; i++) blossom.TurnY(i * 72).At(0.035f, 0, 0).Ball(0.03f, 0.012f, 0.024f, 5, 4, colour);
        blossom.Ball(0.02f, 0.018f, 0.02f, 5, 4, Gold);
    }

    public static void Bush(this MeshBuilder mesh, float size, int seed, Colour green)
    {
        var random = new Random(seed);
        for (var i = 0; i < 4; i++)
        {
            var angle = i * 1.7f + seed;
            mesh.At(MathF.Cos(angle) * 0.16f * size, 0.1f * size, MathF.Sin(angle) * 0.14f * size)
                .Ball(0.2f * size, 0.17f * size, 0.19f * size, 8, 6, green.Times(random.Between(0.92f, 1.1f)), green.Times(0.75f));
        }
    }

    /// <summary>A faceted stone that sits on its place.</summary>
    public static void Rock(this MeshBuilder mesh, float radiusX, float height, float radiusZ, Colour colour, int seed)
    {
        const int Segments = 8, Rows = 5;
        var random = new Random(seed);
        var corners = new Vector3[Rows + 1, Segments];
        for (var row = 0; row <= Rows; row++)
            for (var step = 0; step < Segments; step++)
            {
                float around = step * MathF.Tau / Segments + row * 0.35f, up = -0.35f + (MathF.PI / 2 + 0.35f) * row / Rows;
                var dent = random.Between(0.84f, 1.14f);
                corners[row, step] = new(
                    MathF.Cos(around) * MathF.Cos(up) * radiusX * dent,
                    MathF.Sin(up) * height * (row == Rows ? 1 : dent),
                    MathF.Sin(around) * MathF.Cos(up) * radiusZ * dent);
            }
        for (var row = 0; row < Rows; row++)
            for (var step = 0; step < Segments; step++)
            {
                var next = (step + 1) % Segments;
                Vector3 a = corners[row, step], b = corners[row, next], c = corners[row + 1, next], d = corners[row + 1, step];
                var outward = (a + b + c + d) / 4 + new Vector3(0, 0.1f, 0);
                var face = colour.Times(random.Between(0.92f, 1.08f));
                mesh.Triangle(a, b, c, face, outward);
                if (row + 1 < Rows) mesh.Triangle(a, c, d, face, outward);
            }
    }

    static float Between(this Random random, float low, float high) => low + (float)random.NextDouble() * (high - low);
}
