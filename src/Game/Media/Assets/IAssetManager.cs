namespace Game.Media.Assets;

/// <summary>Loads assets by path, either from the game's own resources or from downloaded packages.</summary>
public interface IAssetManager
{
    /// <summary>Prepares the manager. The listener is told what has to be downloaded.</summary>
    void Open(XAssetProviderListener? listener, Action done, Action failed);

    /// <summary>Downloads the packages that the game needs to start.</summary>
    void LoadStartupBundles(Action done, Action failed);

    /// <summary>
    /// Loads an asset and passes it to the callback, or null if there is none. The callback may run immediately or later.
    /// </summary>
    void Load<T>(string path, Action<T?> answer) where T : class;
}

/// <summary>Loads assets from the game's own resources, so there is nothing to download.</summary>
sealed class ResourceAssets : IAssetManager
{
    public void Open(XAssetProviderListener? listener, Action done, Action failed)
    {
        listener?.OnOpened();
        done();
    }

    public void LoadStartupBundles(Action done, Action failed) => done();
    public void Load<T>(string path, Action<T?> answer) where T : class => answer(Resources.Load<T>(path));
}
