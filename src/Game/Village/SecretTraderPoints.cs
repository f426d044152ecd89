namespace Game.Village;

/// <summary>Places at sea for the visit of the secret buyer, whose ship pays more than the market.</summary>
public sealed class SecretTraderPoints : Component
{
    /// <summary>Parent of the buyer's ship.</summary>
    public SceneObject BoatParent { get; set; } = null!;

    /// <summary>Where boats sell their load: child i is for the fisher whose <see cref="XEmpolyeeYangyuSea.Slot"/> is i.</summary>
    public SceneObject GatherPoints { get; set; } = null!;
}
