namespace Engine;

/// <summary>All active mesh views. They are grouped by their mesh, because views of the same mesh are drawn together.</summary>
internal static class MeshesOnStage
{
    public static Dictionary<Mesh, List<MeshView>> Moving { get; } = [];

    /// <summary>Static scenery, see <see cref="MeshView.IsScenery"/>.</summary>
    public static Dictionary<Mesh, List<MeshView>> Scenery { get; } = [];

    /// <summary>Ground that is not scenery, see <see cref="MeshView.IsGround"/>.</summary>
    public static Dictionary<Mesh, List<MeshView>> Ground { get; } = [];

    /// <summary>Runs when static scenery has been added or removed.</summary>
    public static event Action<MeshView>? SceneryChanged;

    public static void Add(MeshView view)
    {
        if (view.Mesh == null) return;
        var viewsByMesh = GroupOf(view);
        if (!viewsByMesh.TryGetValue(view.Mesh, out var views))
        {
            views = [];
            viewsByMesh[view.Mesh] = views;
        }
        views.Add(view);
        if (view.IsScenery) SceneryChanged?.Invoke(view);
    }

    public static void Remove(MeshView view)
    {
        if (view.Mesh == null) return;
        var viewsByMesh = GroupOf(view);
        var views = viewsByMesh[view.Mesh];
        views.Remove(view);
        if (views.Count == 0) viewsByMesh.Remove(view.Mesh);
        if (view.IsScenery) SceneryChanged?.Invoke(view);
    }

    static Dictionary<Mesh, List<MeshView>> GroupOf(MeshView view)
    {
        if (view.IsScenery) return Scenery;
        return view.IsGround ? Ground : Moving;
    }
}
