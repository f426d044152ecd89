namespace Game.Data.Rows;

/// <summary>A visit of the secret buyer.</summary>
public sealed class SecretTraderRow : StaticRow
{
    public int Id;
    public long UnlockExp;
}
