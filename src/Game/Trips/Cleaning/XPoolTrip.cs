namespace Game.Trips.Cleaning;

/// <summary>The player cleans the storage pool by hand. Each tool works in its own way; this is what they share.</summary>
public abstract class XPoolTrip : Component
{
    const float FadeSeconds = 0.5f;

    int countedVersion = -1;
    float cleanShare;

    /// <summary>Told in every frame in which the tool is at work; 1 when the pool is clean.</summary>
    public Action<float>? OnProgress { get; set; }

    /// <summary>The pool is clean.</summary>
    public Action? OnFinished { get; set; }

    protected abstract MudLayer Mud { get; }
    protected abstract RayErase Eraser { get; }
    protected abstract SceneObject Shine { get; }

    /// <summary>What little dirt is left goes too, and the clean pool shines for a while.</summary>
    public virtual void PlayFinish(float seconds)
    {
        ClipDirt(1, FadeSeconds);
        Shine.SetActive(true);
        XSound.Play(XGameConsts.SoundShining);
        XLater.Delay(() => Shine.SetActive(false), seconds);
    }

    /// <summary>What a clean pool means to the village.</summary>
    public virtual void RemoveDirt() => BuildingLogic.CleanAllDirt();

    /// <summary>Unless the tutorial keeps the player here.</summary>
    public virtual void BackToMain()
    {
        if (FlagStore.Instance.IsSet(XGameConsts.FeatureBlockBack)) return;
        XMusic.Stop();
        XSound.Play(XGameConsts.SoundGameUi);
        XMainGameNew.Instance.BackToVillage();
    }

    protected void ClipDirt(float end, float seconds) => Tween.Float(Mud.Object, () => Mud.Clip, clip => Mud.Clip = clip, end, seconds);

    /// <summary>The floor under a point of the screen; beside the pool, the nearest place in it.</summary>
    protected Vector3? PointAt(Vector2 place)
    {
        if (Rays.Nearest(Camera.Main!.RayThrough(place)) is not { } hit) return null;
        var (low, high) = Mud.Object.Get<Collider>()!.Bounds;
        return Vector3.Clamp(hit.Point, low, high);
    }

    protected abstract bool IsClean(Pixel point);

    /// <summary>Counted anew only after a stroke.</summary>
    protected float CleanShare
    {
        get
        {
            var picture = Eraser.WorkTexture;
            if (countedVersion == picture.Version) return cleanShare;
            var clean = 0;
            foreach (var point in picture.Pixels)
                if (IsClean(point)) clean++;
            countedVersion = picture.Version;
            return cleanShare = clean / (float)picture.Pixels.Length;
        }
    }

    protected void Report(float progress)
    {
        OnProgress?.Invoke(progress);
        if (progress >= 1) OnFinished?.Invoke();
    }
}
