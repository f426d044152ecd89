namespace Game.Village;

/// <summary>Gives other code access to the animator of a fish model.</summary>
public sealed class FishComp : Component
{
    public Animator? Animator { get; set; }
}
