using static Content.World.Kit.Palette;

namespace Content.World.Village;

/// <summary>Festive decorations, hung up where there is always room: over the road, on the basin's posts, before the market.</summary>
static class Decorations
{
    static readonly Vector3 ropeStart = new(-0.62f, 1.63f, 2.9f), ropeEnd = new(3.3f, 1.63f, 4.45f);

    public static SceneObject Add(SceneObject village)
    {
        var decorations = village.AddPart("decorations");
        decorations.AddPart("none");
        decorations.AddPart("hearts", default, Models.Mesh(Hearts)).SetActive(false);
        decorations.AddPart("spring", default, Models.Mesh(Spring)).SetActive(false);
        return decorations;
    }

    public static void Hearts(MeshBuilder mesh)
    {
        for (var i = 1; i < 12; i++)
            Heart(mesh.At(OnRope(i / 12f)).Sway(40), i % 2 == 0 ? 0.15f : 0.2f, i % 3 == 0 ? Foam : i % 3 == 1 ? Pink : Red);
        foreach (var post in BasinPosts)
        {
            Heart(mesh.At(post + new Vector3(0, 0.42f, 0)).Glow(30), 0.26f, Red);
            mesh.At(post).Lathe(10, [(0.15f, -0.05f), (0.2f, 0), (0.15f, 0.05f)], Pink);
        }
        for (var i = 0; i < 9; i++) Heart(mesh.At(-0.1f + i * 0.5f, 1.62f - 0.12f * MathF.Sin(i * MathF.PI / 8), 6.88f), 0.15f, i % 2 == 0 ? Red : Pink);
    }

    /// <summary>Flower garlands and kites.</summary>
    public static void Spring(MeshBuilder mesh)
    {
        Colour[] blossoms = [Pink, Gold, Foam, Orange, Red];
        for (var i = 1; i < 22; i++) Blossom(mesh.At(OnRope(i / 22f)).Sway(25), 0.075f, blossoms[i % blossoms.Length]);
        foreach (var post in BasinPosts)
            for (var i = 0; i < 9; i++)
            {
                var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 9);
                Blossom(mesh.At(post + new Vector3(cosine * 0.2f, 0.03f * (i % 2), sine * 0.2f)), 0.065f, blossoms[i % blossoms.Length]);
            }
        for (var i = 0; i < 17; i++) Blossom(mesh.At(-0.1f + i * 0.25f, 1.64f - 0.14f * MathF.Abs(MathF.Sin(i * MathF.PI / 8)), 6.88f), 0.07f, blossoms[i % blossoms.Length]);
        Kite(mesh.At(-1.9f, 3.3f, 5.4f), Red);
        Kite(mesh.At(4.6f, 3.5f, 3.6f), Turquoise);
    }

    static IEnumerable<Vector3> BasinPosts => Corners.Select(corner => new Vector3(corner.X * 2.17f, 1.05f, corner.Z * 1.22f - 3.85f));

    static Vector3 OnRope(float share) => Furnishings.OnRope(ropeStart, ropeEnd, 0.3f, share) - new Vector3(0, 0.1f, 0);

    static void Heart(MeshBuilder mesh, float size, Colour colour)
    {
        var outline = Enumerable.Range(0, 16).Select(i => i * MathF.Tau / 16).Select(angle => new Vector2(
            16 * MathF.Pow(MathF.Sin(angle), 3),
            13 * MathF.Cos(angle) - 5 * MathF.Cos(2 * angle) - 2 * MathF.Cos(3 * angle) - MathF.Cos(4 * angle)) / 17 * size);
        mesh.Extrude([.. outline], size * 0.35f, colour, colour.Times(0.88f), size * 0.1f);
    }

    static void Blossom(MeshBuilder mesh, float size, Colour colour)
    {
        for (var i = 0; i < 5; i++) mesh.TurnZ(i * 72).At(size * 0.62f, 0, 0).Ball(size * 0.55f, size * 0.42f, size * 0.3f, 6, 4, colour);
        mesh.At(0, 0, -size * 0.2f).Ball(size * 0.36f, 6, 4, colour == Gold ? Orange : Gold);
    }

    static void Kite(MeshBuilder mesh, Colour colour)
    {
        var kite = mesh.TurnX(35).TurnZ(18).Sway(60);
        kite.Sheet(new(0, 0.5f, 0), new(0.34f, 0.1f, 0.03f), new(0, -0.5f, 0), new(-0.34f, 0.1f, 0.03f), colour);
        kite.Bar(new(0, 0.5f, 0), new(0, -0.5f, 0), 0.012f, 4, LightWood);
        kite.Bar(new(0.34f, 0.1f, 0), new(-0.34f, 0.1f, 0), 0.012f, 4, LightWood);
        for (var i = 0; i < 4; i++)
        {
            var y = -0.62f - i * 0.17f;
            kite.Sheet(new(0, y, 0), new(0.1f, y + 0.05f, 0), new(0.1f, y - 0.05f, 0), new(0, y, 0), Gold);
            kite.Sheet(new(0, y, 0), new(-0.1f, y + 0.05f, 0), new(-0.1f, y - 0.05f, 0), new(0, y, 0), Gold);
        }
    }
}
