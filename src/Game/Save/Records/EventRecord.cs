namespace Game.Save.Records;

/// <summary>What the player did in one event of 2023.</summary>
public abstract class EventRecord
{
    public abstract void Save();
}
