using static Content.World.Kit.Palette;

namespace Content.World.Boats;

/// <summary>The fishers' boats: one and a half units long, bow to +z, water line at y 0.</summary>
static class BoatMesh
{
    const float HalfLength = 0.78f;

    public static void Build(MeshBuilder mesh, int stage)
    {
        var isPainted = stage >= 3;
        var hull = stage switch { 1 => Wood, 2 => LightWood, _ => Cream };
        var band = stage switch { 1 => DarkWood, 2 => Turquoise, 3 => Red, _ => Turquoise.Mix(Sea, 0.3f) };
        var shape = new Hull(stage == 1 ? 0.29f : 0.34f);

        Body(mesh, shape, hull, band, isPainted ? Cloth : hull.Times(0.82f), isPainted ? Gold.Mix(LightWood, 0.4f) : DarkWood, hasStripe: stage > 1);
        mesh.At(0, shape.Rim(1) - 0.06f, HalfLength * 0.99f).TurnX(22).Block(0.05f, 0.14f, 0.06f, 0.015f, DarkWood);
        if (stage >= 2) Eyes(mesh, shape);
        if (stage == 2) Flag(mesh.At(0, 0.14f, -0.62f), 0.55f, 0.19f, 0.22f, DarkWood, Orange);
        if (isPainted)
        {
            Cabin(mesh.At(0, 0.1f, -0.45f), stage == 3 ? Red : Turquoise);
            mesh.At(0, 0.3f, -0.72f).Bar(new(0, -0.1f, 0), default, 0.014f, 5, Gold);
            Flag(mesh.At(0, 0.3f, -0.72f), 0.52f, 0.2f, 0.26f, Gold, stage == 3 ? Gold : Red);
            mesh.At(0, 0.47f, -0.18f).Lantern(0.5f);
        }
        if (stage >= 4) Chimney(mesh.At(0.13f, 0.4f, -0.5f));
        Tyre(mesh.At(shape.HalfWidth(0) * 0.9f, 0.2f, 0.02f), isPainted ? Red : DarkStone.Times(0.6f));
        mesh.At(-0.05f, 0.065f, 0.43f).Basket(0.1f, 0.13f, DarkStraw);
    }

    /// <summary>Only the wood of a boat, for others to build on.</summary>
    public static void BuildHull(MeshBuilder mesh, Colour hull, Colour band, Colour bottom) =>
        Body(mesh, new Hull(0.34f), hull, band, bottom, Gold.Mix(LightWood, 0.4f), hasStripe: true);

    static void Body(MeshBuilder mesh, Hull shape, Colour hull, Colour band, Colour bottom, Colour rim, bool hasStripe)
    {
        Planking(mesh, shape, hull, band, bottom, hasStripe);
        Inside(mesh, shape);
        Gunwale(mesh, shape, rim);
    }

    /// <summary>The lines of a hull, from stern (-1) to bow (1).</summary>
    readonly record struct Hull(float Beam)
    {
        public float HalfWidth(float along) =>
            Beam * MathF.Pow(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(along), 2.7f) * (along > 0 ? 1 : 0.62f)), 0.8f);

        public float Rim(float along) => 0.17f + (along > 0 ? 0.2f : 0.13f) * MathF.Pow(MathF.Abs(along), 2.6f);
        public float Keel(float along) => -0.1f + (along > 0 ? 0.22f : 0.14f) * MathF.Pow(MathF.Abs(along), 2.2f);
    }

    static void Planking(MeshBuilder mesh, Hull shape, Colour hull, Colour band, Colour bottom, bool hasStripe)
    {
        Vector3 Skin(float along, float v)
        {
            var (rim, angle) = (shape.Rim(along), v * MathF.PI);
            return new(-MathF.Cos(angle) * shape.HalfWidth(along), rim - (rim - shape.Keel(along)) * MathF.Pow(MathF.Max(0, MathF.Sin(angle)), 0.62f), along * HalfLength);
        }

        mesh.Cells(12, 10, (u, v) => Skin(u * 2 - 1, v), (_, v) => MathF.Min(v, 1 - v) switch
        {
            < 0.09f => band,
            < 0.2f => hull,
            < 0.3f when hasStripe => hull.Times(0.95f),
            _ => bottom,
        }, point => new(point.X * 3, (point.Y - 0.3f) * 0.5f, point.Z * 0.5f));

        var sternTop = new Vector3(0, shape.Rim(-1), -HalfLength);
        mesh.Surface(10, 1, (u, v) => Vector3.Lerp(Skin(-1, u), sternTop, v), (_, _) => hull.Times(0.9f), -Vector3.UnitZ, bothSides: true);
    }

    static void Inside(MeshBuilder mesh, Hull shape)
    {
        mesh.Surface(12, 6, (u, v) =>
        {
            float along = u * 2 - 1, across = v * 2 - 1, width = shape.HalfWidth(along);
            return MathF.Abs(across) > 0.9f
                ? new(across * width, shape.Rim(along) - 0.002f, along * HalfLength)
                : new(across * width * 0.9f / 0.667f, Math.Max(0.06f, shape.Keel(along) + 0.12f), along * HalfLength);
        }, (_, v) => v is < 0.1f or > 0.9f ? Wood.Times(0.9f) : LightWood.Times(0.88f), Vector3.UnitY);
        foreach (var z in (float[])[-0.34f, 0.12f]) mesh.At(0, 0.12f, z).Block(shape.HalfWidth(z / HalfLength) * 1.75f, 0.03f, 0.11f, 0.01f, Wood);
    }

    static void Gunwale(MeshBuilder mesh, Hull shape, Colour colour)
    {
        foreach (var side in Sides)
            mesh.Tube([.. Enumerable.Range(0, 10).Select(i => i / 4.5f - 1)
                .Select(along => new Vector3(side * shape.HalfWidth(along) * 0.97f, shape.Rim(along) + 0.008f, along * HalfLength))], 0.022f, 5, colour);
    }

    /// <summary>Boats with painted eyes find their way home.</summary>
    static void Eyes(MeshBuilder mesh, Hull shape)
    {
        const float Along = 0.7f;
        foreach (var side in Sides)
        {
            var eye = mesh.At(side * shape.HalfWidth(Along) * 0.985f, 0.14f, Along * HalfLength, side * 62);
            eye.Ball(0.045f, 0.045f, 0.018f, 7, 4, Colour.White);
            eye.At(0, 0, 0.01f).Ball(0.022f, 0.024f, 0.015f, 6, 3, Ink);
        }
    }

    static void Flag(MeshBuilder mesh, float height, float hoist, float length, Colour pole, Colour cloth)
    {
        mesh.Bar(default, new(0, height, 0), 0.014f, 5, pole);
        mesh.Sway(60).Sheet(new(0, height, 0), new(0, height - hoist, 0), new(length, height - 0.13f, -0.025f), new(length, height - 0.05f, -0.025f), cloth);
    }

    /// <summary>A small arched cabin of striped cloth.</summary>
    static void Cabin(MeshBuilder mesh, Colour stripe)
    {
        static Vector3 Arch(float angle, float width, float height, float z) => new(-MathF.Cos(angle) * width, MathF.Sin(angle) * height + 0.02f, z);

        mesh.Cells(5, 9, (u, v) => Arch(v * MathF.PI, 0.235f, 0.36f, (u - 0.5f) * 0.42f), (u, _) => (int)(u * 5) % 2 == 0 ? stripe : Cream, point => new(point.X, point.Y, 0));
        foreach (var z in (float[])[-0.21f, 0.21f])
            mesh.Tube([.. Enumerable.Range(0, 11).Select(i => Arch(i * MathF.PI / 10, 0.24f, 0.365f, z))], 0.022f, 5, DarkWood);
        mesh.Surface(1, 8, (u, v) => Arch(v * MathF.PI, 0.225f * u, 0.35f * u, -0.19f), (_, _) => DarkWood, -Vector3.UnitZ, bothSides: true);
    }

    /// <summary>Of a small engine under the cabin.</summary>
    static void Chimney(MeshBuilder mesh) => mesh.Lathe(8, [(0.055f, 0), (0.055f, 0.17f), (0.062f, 0.17f), (0.062f, 0.23f), (0.03f, 0.23f), (0.03f, 0.17f)], Red, Gold, Gold, Ink, Ink);

    static void Tyre(MeshBuilder mesh, Colour colour) =>
        mesh.TurnZ(90).Lathe(7, [(0.035f, -0.02f), (0.075f, -0.02f), (0.075f, 0.02f), (0.035f, 0.02f), (0.035f, -0.02f)], colour);
}
