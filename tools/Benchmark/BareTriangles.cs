namespace Benchmark;

/// <summary>The least that a picture can cost: the triangles that it shows, drawn once without anything else.</summary>
static class BareTriangles
{
    /// <summary>Every triangle with a corner on the screen, as a single mesh.</summary>
    public static Mesh Collect()
    {
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        foreach (var view in Stage.FindAll<MeshView>().Where(view => view is { IsRunning: true, Mesh: not null }))
        {
            var first = vertices.Count;
            vertices.AddRange(view.Mesh!.Vertices.Select(vertex => vertex with { Position = Vector3.Transform(vertex.Position, view.Object.World), Outfit = 0 }));
            foreach (var triangle in view.Mesh.Indices.Select(index => first + index).Chunk(3))
                if (triangle.Any(corner => IsOnScreen(vertices[corner].Position))) indices.AddRange(triangle);
        }
        return new Mesh([.. vertices], [.. indices]);
    }

    static bool IsOnScreen(Vector3 point) =>
        Camera.Main!.ToScreen(point) is var place && place.X is >= 0 and <= Screen.Width && place.Y is >= 0 and <= Screen.Height;

    /// <summary>Opens a scene with only this mesh, seen by the same camera.</summary>
    public static void Show(Mesh mesh, Camera like)
    {
        var (position, rotation, size) = (like.Object.Position, like.Object.Rotation, like.Size);
        Scenes.Register("bare", () =>
        {
            var camera = new SceneObject("camera") { LocalPosition = position, LocalRotation = rotation }.Add<Camera>();
            camera.Size = size;
            new SceneObject("triangles").Add<MeshView>().Mesh = mesh;
        });
        Scenes.Load("bare");
    }
}
