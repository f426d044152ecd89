namespace Game.Media.Assets;

/// <summary>One request, on an object beside the one that it is for: when that object's place goes, nobody hears of the answer.</summary>
public sealed class XAssetLoader : Component
{
    const int Timeout = 10;

    int loadId = -1;

    public static void Load<T>(string path, SceneObject? target, Action<T>? completed, Action? failed = null) where T : class
    {
        if (!target.IsAlive()) return;
        var loader = new SceneObject(nameof(XAssetLoader), target.Parent).Add<XAssetLoader>();
        loader.loadId = AssetLoadRequests.LoadCancellable<T>(path, asset => loader.Finish(() => completed?.Invoke(asset)), () => loader.Finish(failed), Timeout);
    }

    void Finish(Action? callback)
    {
        callback?.Invoke();
        Object.Destroy();
    }

    protected override void Destroyed() => AssetLoadRequests.EndLoad(loadId);
}
