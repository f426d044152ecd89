namespace Game.Village;

/// <summary>Places around the secret trader's ship.</summary>
public sealed class SecretTraderPoints : Component
{
    public SceneObject BoatParent { get; set; } = null!;

    /// <summary>Child i is where the boat of slot i sells.</summary>
    public SceneObject GatherPoints { get; set; } = null!;
}
