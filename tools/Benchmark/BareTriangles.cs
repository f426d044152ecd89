namespace Benchmark;

/// <summary>The least that a picture can cost: the triangles that move in it, and nothing else.</summary>
static class BareTriangles
{
    /// <summary>Everything that moves now, as a single mesh.</summary>
    public static Mesh Collect()
    {
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        foreach (var view in Stage.FindAll<MeshView>().Where(view => view is { IsRunning: true, Stands: false, Mesh: not null }))
        {
            var first = vertices.Count;
            vertices.AddRange(view.Mesh!.Vertices.Select(vertex => vertex with { Position = Vector3.Transform(vertex.Position, view.Object.World), Outfit = 0 }));
            indices.AddRange(view.Mesh.Indices.Select(index => first + index));
        }
        return new Mesh([.. vertices], [.. indices]);
    }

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
