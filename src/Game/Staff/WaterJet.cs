namespace Game.Staff;

/// <summary>Water out of a fisher's gun, with its sound.</summary>
sealed class WaterJet
{
    readonly SceneObject? water;
    XSound? sound;

    public WaterJet(WorkerComp worker)
    {
        water = GameUtils.SpawnPooledEffect(XGameConsts.EffSpray, worker.AttachPoints[1]);
        water?.SetActive(false);
    }

    public void Start()
    {
        water?.SetActive(true);
        sound ??= XSound.PlayKept(XGameConsts.SoundWash, 1, loop: true);
    }

    public void Stop()
    {
        water?.SetActive(false);
        sound?.Destroy();
        sound = null;
    }
}
