namespace Content.World.Buildings;

/// <summary>
/// Gradually changes the colour of the storage pool's water, and raises or lowers the mud, after the game has switched between clean and
/// dirty water.
/// </summary>
sealed class PoolWaterChange : Component
{
    const float Seconds = 0.8f;

    [NotCopied] WaterColours cleanColours = null!, dirtyColours = null!;

    /// <summary>How dirty the water looks, from 0 to 1.</summary>
    [NotCopied] float dirtiness;

    // The game shows one of these two objects. Both contain water.
    public SceneObject Clean { get; set; } = null!;
    public SceneObject Dirty { get; set; } = null!;

    /// <summary>The mud on the rim and the weeds in the water.</summary>
    public SceneObject Mud { get; set; } = null!;

    protected override void Started()
    {
        cleanColours = Clean.Get<Water>()!.Colours;
        dirtyColours = Dirty.Get<Water>()!.Colours;
        Show(Dirty.IsActiveSelf ? 1 : 0);
    }

    protected override void Frame()
    {
        var change = Time.Delta / Seconds;
        var newDirtiness = Math.Clamp(dirtiness + (Dirty.IsActiveSelf ? change : -change), 0, 1);
        if (newDirtiness != dirtiness) Show(newDirtiness);
    }

    void Show(float newDirtiness)
    {
        dirtiness = newDirtiness;
        var colours = cleanColours.Mix(dirtyColours, dirtiness);
        Clean.Get<Water>()!.Colours = colours;
        Dirty.Get<Water>()!.Colours = colours;
        Mud.LocalScale = new(1, dirtiness, 1);
        Mud.SetActive(dirtiness > 0);
    }
}
