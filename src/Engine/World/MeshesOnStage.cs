namespace Engine;

/// <summary>Everything that shows a mesh right now, mesh by mesh, as it is drawn.</summary>
internal static class MeshesOnStage
{
    public static Dictionary<Mesh, List<MeshView>> Moving { get; } = [];
    public static Dictionary<Mesh, List<MeshView>> Standing { get; } = [];

    /// <summary>A standing thing came or went.</summary>
    public static event Action<MeshView>? SceneryChanged;

    public static void Add(MeshView view)
    {
        if (view.Mesh == null) return;
        var all = view.Stands ? Standing : Moving;
        if (!all.TryGetValue(view.Mesh, out var views)) all[view.Mesh] = views = [];
        views.Add(view);
        if (view.Stands) SceneryChanged?.Invoke(view);
    }

    public static void Remove(MeshView view)
    {
        if (view.Mesh == null) return;
        var all = view.Stands ? Standing : Moving;
        var views = all[view.Mesh];
        views.Remove(view);
        if (views.Count == 0) all.Remove(view.Mesh);
        if (view.Stands) SceneryChanged?.Invoke(view);
    }
}
