namespace Game.OldQuarter;

/// <summary>A fish that is not what it seems.</summary>
public sealed class XiaCiFishComp : Component
{
    /// <summary>Fin, tail and stamp. Each has a box to tap, and a ring of chalk that is shown when it is found.</summary>
    public MeshView[] Flaws = [];
    public Animator Animator = null!;
}
