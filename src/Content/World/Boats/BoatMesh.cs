using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.Boats;

/// <summary>The fishers' boats: one and a half units long, bow to +z, water line at y 0.</summary>
static class BoatMesh
{
    const float HalfLength = .78f;

    public static void Build(MeshBuilder mesh, int stage)
    {
        var isPainted = stage >= 3;
        var hull = stage switch { 1 => Wood, 2 => LightWood, _ => Cream };
        var band = stage switch { 1 => DarkWood, 2 => Turquoise, 3 => Red, _ => Turquoise.Mix(Sea, .3f) };
        var shape = new Hull(stage == 1 ? .29f : .34f);

        Body(mesh, shape, hull, band, isPainted ? Cloth : hull.Times(.82f), isPainted ? Gold.Mix(LightWood, .4f) : DarkWood, hasStripe: stage > 1);
        mesh.At(0, shape.Rim(1) - .06f, HalfLength * .99f).TurnX(22).Block(.05f, .14f, .06f, .015f, DarkWood);
        if (stage >= 2) Eyes(mesh, shape);
        if (stage == 2) Flag(mesh.At(0, .14f, -.62f), .55f, .19f, .22f, DarkWood, Orange);
        if (isPainted)
        {
            Cabin(mesh.At(0, .1f, -.45f), stage == 3 ? Red : Turquoise);
            mesh.At(0, .3f, -.72f).Bar(new(0, -.1f, 0), default, .014f, 5, Gold);
            Flag(mesh.At(0, .3f, -.72f), .52f, .2f, .26f, Gold, stage == 3 ? Gold : Red);
            mesh.At(0, .47f, -.18f).Lantern(.5f);
        }
        Tyre(mesh.At(shape.HalfWidth(0) * .9f, .2f, .02f), isPainted ? Red : DarkStone.Times(.6f));
        mesh.At(-.05f, .065f, .43f).Basket(.1f, .13f, DarkStraw);
    }

    /// <summary>Only the wood of a boat, for others to build on.</summary>
    public static void BuildHull(MeshBuilder mesh, Colour hull, Colour band, Colour bottom) =>
        Body(mesh, new Hull(.34f), hull, band, bottom, Gold.Mix(LightWood, .4f), hasStripe: true);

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
            Beam * MathF.Pow(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(along), 2.7f) * (along > 0 ? 1 : .62f)), .8f);

        public float Rim(float along) => .17f + (along > 0 ? .2f : .13f) * MathF.Pow(MathF.Abs(along), 2.6f);
        public float Keel(float along) => -.1f + (along > 0 ? .22f : .14f) * MathF.Pow(MathF.Abs(along), 2.2f);
    }

    static void Planking(MeshBuilder mesh, Hull shape, Colour hull, Colour band, Colour bottom, bool hasStripe)
    {
        mesh.Cells(12, 10, (u, v) =>
        {
            float along = u * 2 - 1, angle = v * MathF.PI;
            var rim = shape.Rim(along);
            return new(-MathF.Cos(angle) * shape.HalfWidth(along), rim - (rim - shape.Keel(along)) * MathF.Pow(MathF.Max(0, MathF.Sin(angle)), .62f), along * HalfLength);
        }, (_, v) => MathF.Min(v, 1 - v) switch
        {
            < .09f => band,
            < .2f => hull,
            < .3f when hasStripe => hull.Times(.95f),
            _ => bottom,
        }, point => new(point.X * 3, (point.Y - .3f) * .5f, point.Z * .5f));

        float width = shape.HalfWidth(-1), lowerWidth = width * .8f, rim = shape.Rim(-1), keel = shape.Keel(-1) + .02f;
        mesh.Quad(new(-width, rim, -HalfLength), new(width, rim, -HalfLength), new(lowerWidth, keel, -HalfLength), new(-lowerWidth, keel, -HalfLength), hull.Times(.9f), -Vector3.UnitZ);
    }

    static void Inside(MeshBuilder mesh, Hull shape)
    {
        mesh.Surface(12, 6, (u, v) =>
        {
            float along = u * 2 - 1, across = v * 2 - 1, width = shape.HalfWidth(along);
            return MathF.Abs(across) > .9f
                ? new(across * width, shape.Rim(along) - .002f, along * HalfLength)
                : new(across * width * .9f / .667f, Math.Max(.06f, shape.Keel(along) + .12f), along * HalfLength);
        }, (_, v) => v is < .1f or > .9f ? Wood.Times(.9f) : LightWood.Times(.88f), Vector3.UnitY);
        foreach (var z in (float[])[-.34f, .12f]) mesh.At(0, .12f, z).Block(shape.HalfWidth(z / HalfLength) * 1.75f, .03f, .11f, .01f, Wood);
    }

    static void Gunwale(MeshBuilder mesh, Hull shape, Colour colour)
    {
        foreach (var side in Sides)
            mesh.Tube([.. Enumerable.Range(0, 10).Select(i => i / 4.5f - 1)
                .Select(along => new Vector3(side * shape.HalfWidth(along) * .97f, shape.Rim(along) + .008f, along * HalfLength))], .022f, 5, colour);
    }

    /// <summary>Boats with painted eyes find their way home.</summary>
    static void Eyes(MeshBuilder mesh, Hull shape)
    {
        const float Along = .7f;
        foreach (var side in Sides)
        {
            var eye = mesh.At(side * shape.HalfWidth(Along) * .985f, .14f, Along * HalfLength, side * 62);
            eye.Ball(.045f, .045f, .018f, 7, 4, Colour.White);
            eye.At(0, 0, .01f).Ball(.022f, .024f, .015f, 6, 3, Ink);
        }
    }

    static void Flag(MeshBuilder mesh, float height, float hoist, float length, Colour pole, Colour cloth)
    {
        mesh.Bar(default, new(0, height, 0), .014f, 5, pole);
        mesh.Sway(60).Sheet(new(0, height, 0), new(0, height - hoist, 0), new(length, height - .13f, -.025f), new(length, height - .05f, -.025f), cloth);
    }

    /// <summary>A small arched cabin of striped cloth.</summary>
    static void Cabin(MeshBuilder mesh, Colour stripe)
    {
        static Vector3 Arch(float angle, float width, float height, float z) => new(-MathF.Cos(angle) * width, MathF.Sin(angle) * height + .02f, z);

        mesh.Cells(5, 9, (u, v) => Arch(v * MathF.PI, .27f, .36f, (u - .5f) * .42f), (u, _) => (int)(u * 5) % 2 == 0 ? stripe : Cream, point => new(point.X, point.Y, 0));
        foreach (var z in (float[])[-.21f, .21f])
            mesh.Tube([.. Enumerable.Range(0, 11).Select(i => Arch(i * MathF.PI / 10, .275f, .365f, z))], .022f, 5, DarkWood);
        mesh.Surface(1, 8, (u, v) => Arch(v * MathF.PI, .26f * u, .35f * u, -.19f), (_, _) => DarkWood, -Vector3.UnitZ);
    }

    static void Tyre(MeshBuilder mesh, Colour colour) =>
        mesh.TurnZ(90).Lathe(7, [(.035f, -.02f), (.075f, -.02f), (.075f, .02f), (.035f, .02f), (.035f, -.02f)], colour);
}
