namespace Game.Data.Rows;

/// <summary>A player level, with the goal that the HUD shows at this level.</summary>
public sealed class PlayerLevelRow : StaticRow
{
    public int Level;
    public long Exp; // experience at which the next level begins
    [Bytes(256)] public string Text = ""; // "&" starts the second line
}
