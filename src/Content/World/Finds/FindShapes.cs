namespace Content.World.Finds;

/// <summary>Shapes that many finds are made of.</summary>
static class FindShapes
{
    /// <summary>A ring that stands upright and looks to z, or lies flat.</summary>
    public static void Ring(this MeshBuilder mesh, float radius, float thickness, Colour colour, bool isLying = false)
    {
        const int Segments = 20;
        var place = isLying ? mesh.TurnX(90) : mesh;
        place.Tube(
            [.. Enumerable.Range(0, Segments + 1).Select(i => i * MathF.Tau / Segments).Select(angle => new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * radius)],
            thickness, 6, colour);
    }

    public static void Star(this MeshBuilder mesh, float size, float thickness, Colour colour) =>
        mesh.Extrude(
            [.. Enumerable.Range(0, 10).Select(i => new Vector2(MathF.Sin(i * MathF.PI / 5), MathF.Cos(i * MathF.PI / 5)) * (i % 2 == 0 ? size : size * 0.42f))],
            thickness, colour);
}
