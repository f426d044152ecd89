namespace Game.Core;

public static partial class GameUtils
{
    /// <summary>A copy with the template's name, switched on: beside the template, or as a part of something.</summary>
    public static SceneObject Instantiate(SceneObject template, SceneObject? parent = null) => Put(template.Copy(), parent);

    /// <summary>
    /// A copy at the root of the scene, or as a part of something; none when there is no template at the path, which the log tells.
    /// </summary>
    public static SceneObject? Instantiate(string path, SceneObject? parent = null) =>
        Resources.Load<Template>(path) is { } template ? Put(template.Make(path[(path.LastIndexOf('/') + 1)..]), parent) : null;

    static SceneObject Put(SceneObject copy, SceneObject? parent)
    {
        if (parent != null) copy.SetParent(parent);
        return copy;
    }

    /// <summary>Opens a panel: a copy of its template with the component that runs it.</summary>
    public static T OpenPanel<T>(string path) where T : Component, new() =>
        (Instantiate(path) ?? throw new InvalidOperationException($"{typeof(T).Name} has no template at \"{path}\".")).Add<T>();

    /// <summary>Starts something from the beginning that plays whenever it is shown.</summary>
    public static void Replay(SceneObject effect)
    {
        effect.SetActive(false);
        effect.SetActive(true);
    }

    // ---- effects, which end by themselves after the lifetime of their template ----

    /// <summary>
    /// Makes an effect; the caller places it. At its end it is destroyed, or put aside when pooled. The callback comes at once
    /// when there is no end to wait for.
    /// </summary>
    public static SceneObject? SpawnEffect(string path, bool pooled = false, Action? onDone = null)
    {
        var effect = Instantiate(path);
        if (effect?.GetOrAdd<ParticleSystemTime>() is { } time && (pooled || time.Lifetime > 0)) ArmEffect(time, pooled, onDone);
        else if (!pooled) onDone?.Invoke();
        return effect;
    }

    /// <summary>Like <see cref="SpawnEffect"/>, but uses an idle copy when there is one.</summary>
    public static SceneObject? SpawnPooledEffect(string path)
    {
        if (PoolRegistry.Take(path) is { } idle)
        {
            ArmEffect(idle);
            return idle;
        }
        SceneObject? effect = null;
        return effect = SpawnEffect(path, pooled: true, () => PoolRegistry.Put(path, effect!));
    }

    /// <summary>The same, as a part of something that moves.</summary>
    public static SceneObject? SpawnPooledEffect(string path, SceneObject parent)
    {
        var effect = SpawnPooledEffect(path);
        effect?.SetParent(parent);
        return effect;
    }

    /// <summary>Sets the end of an effect anew.</summary>
    public static void ArmEffect(ParticleSystemTime effect, bool pooled, Action? onDone)
    {
        XLater.Cancel(effect.TimerId);
        (effect.Pooled, effect.OnDone) = (pooled, onDone);
        if (effect.Lifetime > 0) effect.TimerId = XLater.Delay(() => RecycleEffect(effect.Object), effect.Lifetime, effect.UseRealTime);
    }

    /// <summary>Shows an idle copy again.</summary>
    public static void ArmEffect(SceneObject effect)
    {
        if (effect.Get<ParticleSystemTime>() is not { } time) return;
        effect.SetActive(true);
        ArmEffect(time, time.Pooled, time.OnDone);
    }

    /// <summary>Ends an effect now.</summary>
    public static void RecycleEffect(SceneObject? effect)
    {
        if (!effect.IsAlive() || effect.Get<ParticleSystemTime>() is not { } time) return;
        XLater.Cancel(time.TimerId);
        if (time.Pooled)
        {
            effect.SetParent(null);
            effect.SetActive(false);
        }
        else effect.Destroy();
        time.OnDone?.Invoke();
    }
}
