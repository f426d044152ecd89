namespace Game.SeaEvents.Offers;

/// <summary>The boosts that the player can get by watching a video.</summary>
public enum SpeedUpOffer
{
    /// <summary>All fishers and carriers work faster.</summary>
    Workers,

    /// <summary>The aquarium earns more money.</summary>
    Aquarium,

    /// <summary>The fishers catch more while they feed a giant, a huge sea creature.</summary>
    Giant,
}
