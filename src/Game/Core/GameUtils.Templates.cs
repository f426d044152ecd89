namespace Game.Core;

public static partial class GameUtils
{
    /// <summary>Creates an active copy of an object, with the same name. Without a parent it becomes a sibling of the original.</summary>
    public static SceneObject Instantiate(SceneObject template, SceneObject? parent = null) => PlaceUnder(template.Copy(), parent);

    /// <summary>
    /// Creates an object from the template at a path, and names it after the last part of the path. Without a parent, it becomes a root
    /// object of the scene. If there is no such template, logs this and returns null.
    /// </summary>
    public static SceneObject? Instantiate(string path, SceneObject? parent = null)
    {
        var template = Resources.Load<Template>(path);
        if (template == null) return null;
        var name = path[(path.LastIndexOf('/') + 1)..];
        return PlaceUnder(template.Make(name), parent);
    }

    static SceneObject PlaceUnder(SceneObject copy, SceneObject? parent)
    {
        if (parent != null) copy.SetParent(parent);
        return copy;
    }

    /// <summary>Opens a panel: creates it from its template, and adds the component that controls it.</summary>
    public static T OpenPanel<T>(string path) where T : Component, new()
    {
        var panel = Instantiate(path) ?? throw new InvalidOperationException($"{typeof(T).Name} has no template at \"{path}\".");
        return panel.Add<T>();
    }

    /// <summary>Restarts an effect that plays each time it is activated.</summary>
    public static void Replay(SceneObject effect)
    {
        effect.SetActive(false);
        effect.SetActive(true);
    }

    // ---- effects that end by themselves, see ParticleSystemTime ----

    /// <summary>
    /// Creates an effect; the caller positions it. When it ends, it is destroyed, or deactivated if it is pooled. Then
    /// <paramref name="onDone"/> runs.
    /// </summary>
    public static SceneObject? SpawnEffect(string path, bool pooled = false, Action? onDone = null)
    {
        if (Instantiate(path) is not { } effect)
        {
            if (!pooled) onDone?.Invoke(); // a pooled effect's callback expects the effect, but there is none
            return null;
        }
        var time = effect.GetOrAdd<ParticleSystemTime>();

        // an effect with a lifetime ends by itself, a pooled one at the latest when other code calls RecycleEffect
        var willEnd = pooled || time.Lifetime > 0;
        if (willEnd) ArmEffect(time, pooled, onDone);
        else onDone?.Invoke(); // immediately, because there is no end to wait for
        return effect;
    }

    /// <summary>Starts a pooled effect, or creates one if the pool is empty. When the effect ends, it returns to the pool.</summary>
    public static SceneObject? SpawnPooledEffect(string path)
    {
        if (PoolRegistry.Take(path) is { } idle)
        {
            ArmEffect(idle);
            return idle;
        }
        SceneObject? effect = null; // declared before the call, because ReturnToPool uses it
        effect = SpawnEffect(path, pooled: true, onDone: ReturnToPool);
        return effect;

        void ReturnToPool() => PoolRegistry.Put(path, effect!);
    }

    /// <summary>Starts a pooled effect as a child of an object, so that it moves with the object.</summary>
    public static SceneObject? SpawnPooledEffect(string path, SceneObject parent)
    {
        var effect = SpawnPooledEffect(path);
        effect?.SetParent(parent);
        return effect;
    }

    /// <summary>Restarts the lifetime of an effect, and sets what happens when it ends.</summary>
    /// <param name="pooled">whether the effect is kept for reuse when it ends, instead of being destroyed</param>
    public static void ArmEffect(ParticleSystemTime effect, bool pooled, Action? onDone)
    {
        XLater.Cancel(effect.TimerId);
        effect.Pooled = pooled;
        effect.OnDone = onDone;
        if (effect.Lifetime > 0) effect.TimerId = XLater.Delay(() => RecycleEffect(effect.Object), effect.Lifetime, effect.UseRealTime);
    }

    /// <summary>Restarts a pooled effect that has ended, with the same callback as before.</summary>
    public static void ArmEffect(SceneObject effect)
    {
        if (effect.Get<ParticleSystemTime>() is not { } time) return;
        effect.SetActive(true);
        ArmEffect(time, time.Pooled, time.OnDone);
    }

    /// <summary>Ends an effect immediately, and runs its callback.</summary>
    public static void RecycleEffect(SceneObject? effect)
    {
        if (!effect.IsAlive()) return;
        if (effect.Get<ParticleSystemTime>() is not { } time) return;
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
