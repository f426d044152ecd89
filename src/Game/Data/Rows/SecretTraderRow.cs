namespace Game.Data.Rows;

/// <summary>A visit of the secret buyer, whose ship comes at times and pays more than the market.</summary>
public sealed class SecretTraderRow : StaticRow
{
    public int Id;
    public long UnlockExp;
}
