namespace Game.Village;

/// <summary>The parts of a fish model that others use.</summary>
public sealed class FishComp : Component
{
    public Animator? Animator { get; set; }
}
