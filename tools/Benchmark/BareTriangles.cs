namespace Benchmark;

/// <summary>
/// A scene for comparison: the triangles that the current scene shows, as a single mesh and without anything else. The game can
/// hardly be drawn faster than this.
/// </summary>
static class BareTriangles
{
    /// <summary>Returns all triangles of the current scene that have a corner on the screen.</summary>
    public static Mesh Collect()
    {
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        foreach (var view in Stage.FindAll<MeshView>())
        {
            if (view is not { IsRunning: true, Mesh: { } mesh }) continue;
            var firstVertex = vertices.Count;
            var world = view.Object.WorldMatrix;
            // Outfit 0: the colours of people's clothes are left out
            vertices.AddRange(mesh.Vertices.Select(vertex =>
                vertex with { Position = Vector3.Transform(vertex.Position, world), Outfit = 0 }));
            foreach (var triangle in mesh.Indices.Select(index => firstVertex + index).Chunk(3))
                if (triangle.Any(corner => IsOnScreen(vertices[corner].Position))) indices.AddRange(triangle);
        }
        return new Mesh([.. vertices], [.. indices]);
    }

    static bool IsOnScreen(Vector3 point)
    {
        var position = Camera.Main!.ToScreen(point);
        return position.X is >= 0 and <= Screen.Width && position.Y is >= 0 and <= Screen.Height;
    }

    /// <summary>Opens a scene that shows only this mesh.</summary>
    /// <param name="model">the camera to copy; it is destroyed with its own scene</param>
    public static void Show(Mesh mesh, Camera model)
    {
        var position = model.Object.Position;
        var rotation = model.Object.Rotation;
        var size = model.Size;
        Scenes.Register("bare", () =>
        {
            var camera = new SceneObject("camera") { LocalPosition = position, LocalRotation = rotation }.Add<Camera>();
            camera.Size = size;
            new SceneObject("triangles").Add<MeshView>().Mesh = mesh;
        });
        Scenes.Load("bare");
    }
}
