namespace Game.Media;

/// <summary>Loads sounds without holding up a frame, each batch on an object of its own that lives until it is done.</summary>
public sealed class XAudioLoader : Component
{
    readonly Dictionary<string, AudioClip?> clips = [];
    int wanted;
    Action<Dictionary<string, AudioClip?>>? callback;
    Action? fail;

    /// <summary>Loads one sound of the game. The callback gets none when there is none at that path.</summary>
    public static void LoadRes(string path, Action<AudioClip?>? callback, Action? fail = null) => Load(path, "res", callback, fail);

    public static void Load(string name, string type, Action<AudioClip?>? callback, Action? fail = null) =>
        Load(new Dictionary<string, string> { [name] = type }, clips => callback?.Invoke(clips[name]), fail);

    /// <summary>Loads several sounds, given by name and kind of origin, and hands over all of them at once.</summary>
    public static void Load(Dictionary<string, string> typesByName, Action<Dictionary<string, AudioClip?>>? callback, Action? fail = null)
    {
        var loader = new SceneObject("XAudioLoader").Add<XAudioLoader>();
        (loader.wanted, loader.callback, loader.fail) = (typesByName.Count, callback, fail);
        foreach (var (name, type) in typesByName)
            if (type == "res") loader.StartRoutine(loader.LoadFromResources(name));
            else loader.FailUnknown(type);
    }

    IEnumerator<Wait?> LoadFromResources(string path)
    {
        yield return null;
        var clip = Resources.Load<AudioClip>(path);
        if (clip != null) yield return Wait.Until(() => clip.IsReady);
        OnClipLoaded(path, clip);
    }

    void OnClipLoaded(string name, AudioClip? clip)
    {
        clips.TryAdd(name, clip);
        if (clips.Count < wanted) return;
        callback?.Invoke(clips);
        Object.Destroy();
    }

    void FailUnknown(string type)
    {
        Log.Error($"XAudioLoader.Load error. No type : {type}");
        fail?.Invoke();
        Object.Destroy();
    }
}
