namespace Game.Data.Rows;

/// <summary>One prize on an event's wheel.</summary>
public abstract class WheelRow : RewardRow
{
    [Bytes(64)] public string IconSprite = "";
    [Bytes(64)] public string TileSprite = "";
}
