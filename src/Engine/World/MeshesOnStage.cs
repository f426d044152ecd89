namespace Engine;

/// <summary>Everything that shows a mesh right now, sorted by how it is drawn.</summary>
internal static class MeshesOnStage
{
    /// <summary>Meshes that move; each knows its views.</summary>
    public static List<Mesh> Moving { get; } = [];

    public static List<MeshView> Standing { get; } = [];

    /// <summary>A standing thing came or went.</summary>
    public static event Action<MeshView>? SceneryChanged;

    public static void Add(MeshView view)
    {
        if (view.Mesh is not { } mesh) return;
        if (view.Stands)
        {
            Standing.Add(view);
            SceneryChanged?.Invoke(view);
            return;
        }
        if (mesh.MovingViews.Count == 0) Moving.Add(mesh);
        mesh.MovingViews.Add(view);
    }

    public static void Remove(MeshView view)
    {
        if (view.Mesh is not { } mesh) return;
        if (view.Stands)
        {
            Standing.Remove(view);
            SceneryChanged?.Invoke(view);
            return;
        }
        mesh.MovingViews.Remove(view);
        if (mesh.MovingViews.Count == 0) Moving.Remove(mesh);
    }
}
