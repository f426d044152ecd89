namespace Game.OldQuarter;

/// <summary>The fish of the haggling game, with the flaws that the player can find.</summary>
public sealed class XiaCiFishComp : Component
{
    /// <summary>Rings around the flaws: fin, tail and stamp. Tapping a ring's <see cref="BoxCollider"/> makes the ring visible.</summary>
    public MeshView[] Flaws = [];
    public Animator Animator = null!;
}
