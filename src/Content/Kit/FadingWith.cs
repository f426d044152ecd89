namespace Content.Kit;

/// <summary>Fades its object in while another object is shown, and out while that one is hidden.</summary>
sealed class FadingWith : Component
{
    const float FadeSeconds = 0.8f;

    FadeGroup group = null!;

    public SceneObject Leader { get; set; } = null!;

    protected override void Created() => group = Object.GetOrAdd<FadeGroup>();

    protected override void Frame()
    {
        var change = Time.RealStep / FadeSeconds;
        group.Alpha = Math.Clamp(group.Alpha + (Leader.IsActive ? change : -change), 0, 1);
    }
}
