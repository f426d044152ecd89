namespace Game.OldQuarter;

/// <summary>The fish of the haggling game. It has flaws that the player can find.</summary>
public sealed class XiaCiFishComp : Component
{
    /// <summary>Rings around the flaws: fin, tail and stamp. A tap on the <see cref="BoxCollider"/> of a ring shows the ring.</summary>
    public MeshView[] Flaws = [];
    public Animator Animator = null!;
}
