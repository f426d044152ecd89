namespace Game.Data.Rows;

/// <summary>A level of the player and the next goal that it shows.</summary>
public sealed class PlayerLevelRow : StaticRow
{
    public int Level;
    public long Exp; // the first catch that is too much for this level
    [Bytes(256)] public string Text = ""; // "&" starts the second line
}
