namespace Game.Data.Rows;

/// <summary>A lot in the draw for new employees.</summary>
public sealed class ChouKaRow : StaticRow
{
    public int Id;
    [Bytes(32)] public string Pool = ""; // 普通, 中级 or 高级
    [Bytes(32)] public string CardId = "";
    public int Weight;
}
