namespace Game.Media.Assets;

/// <summary>Where assets come from that are asked for by path: the game's own resources, or packages that are fetched.</summary>
public interface IAssetManager
{
    /// <summary>Makes assets ready to be asked for. The listener hears of what has to be fetched.</summary>
    void Open(XAssetProviderListener? listener, Action done, Action failed);

    /// <summary>Fetches the packages that the game needs to start.</summary>
    void LoadStartupBundles(Action done, Action failed);

    /// <summary>Answers once, perhaps at once; with none when there is no such asset.</summary>
    void Load<T>(string path, Action<T?> answer) where T : class;
}

/// <summary>Everything comes with the game: there is nothing to fetch, nothing to wait for and nothing to let go.</summary>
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
