namespace Game.Data.Rows;

/// <summary>A visit by the secret buyer, whose ship comes from time to time and pays more than the market.</summary>
public sealed class SecretTraderRow : StaticRow
{
    public int Id;
    public long UnlockExp;
}
