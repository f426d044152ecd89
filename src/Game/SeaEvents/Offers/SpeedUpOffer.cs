namespace Game.SeaEvents.Offers;

/// <summary>What a super speed-up hastens.</summary>
public enum SpeedUpOffer
{
    Workers,
    Aquarium,
    Giant,
}
