namespace Game.Trips.Cleaning;

/// <summary>The player cleans the storage pool by hand. Each tool has its own way of doing it; the beginning of the way home is the same.</summary>
public abstract class XPoolTrip : Component
{
    /// <summary>Told in every frame in which the tool is at work; 1 when the pool is clean.</summary>
    public Action<float>? OnProgress { get; set; }

    /// <summary>The pool is clean.</summary>
    public Action? OnFinished { get; set; }

    protected abstract SceneObject Shine { get; }

    /// <summary>The clean pool shines for a while.</summary>
    public virtual void PlayFinish(float seconds)
    {
        Shine.SetActive(true);
        XSound.Play(XGameConsts.SoundShining);
        XLater.Delay(() => Shine.SetActive(false), seconds);
    }

    /// <summary>Unless the tutorial keeps the player here.</summary>
    public void BackToMain()
    {
        if (FlagStore.Instance.IsSet(XGameConsts.FeatureBlockBack)) return;
        XMusic.Stop();
        XSound.Play(XGameConsts.SoundGameUi);
        XMainGameNew.Instance.BackToVillage();
    }

    protected static float ShareOf(Texture picture, Func<Pixel, bool> isClean)
    {
        var clean = 0;
        foreach (var pixel in picture.Pixels)
            if (isClean(pixel)) clean++;
        return clean / (float)picture.Pixels.Length;
    }
}
