namespace Game.Media.Assets;

/// <summary>
/// Loads one asset for an object. The loader is a sibling of that object: if their parent or the scene is destroyed before the asset has
/// loaded, no callback runs.
/// </summary>
public sealed class XAssetLoader : Component
{
    const int TimeoutSeconds = 10;

    int loadId = -1; // none

    public static void Load<T>(string path, SceneObject? target, Action<T>? completed, Action? failed = null) where T : class
    {
        if (!target.IsAlive()) return;
        var loader = new SceneObject(nameof(XAssetLoader), target.Parent).Add<XAssetLoader>();
        loader.loadId = AssetLoadRequests.LoadCancellable<T>(
            path,
            completed: asset => loader.Finish(() => completed?.Invoke(asset)),
            failed: () => loader.Finish(failed),
            TimeoutSeconds);
    }

    void Finish(Action? callback)
    {
        callback?.Invoke();
        Object.Destroy();
    }

    protected override void Destroyed() => AssetLoadRequests.EndLoad(loadId);
}
