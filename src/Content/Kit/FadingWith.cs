namespace Content.Kit;

/// <summary>Fades its object in when another object is shown, and out when that one is hidden.</summary>
sealed class FadingWith : Component
{
    FadeGroup group = null!;

    public SceneObject Leader { get; set; } = null!;
    public float FadeSeconds { get; set; }

    protected override void Created()
    {
        group = Object.GetOrAdd<FadeGroup>();
        group.Alpha = 0;
    }

    protected override void Frame()
    {
        var change = Time.RealStep / FadeSeconds;
        group.Alpha = Math.Clamp(group.Alpha + (Leader.IsActive ? change : -change), 0, 1);
    }
}
