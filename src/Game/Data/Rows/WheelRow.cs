namespace Game.Data.Rows;

/// <summary>A prize on the wheel of a festival.</summary>
public abstract class WheelRow : RewardRow
{
    [Bytes(64)] public string IconSprite = "";
    [Bytes(64)] public string TileSprite = ""; // background of the icon
}
