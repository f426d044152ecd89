namespace Game.Data.Rows;

/// <summary>
/// A possible result of hiring. The first hires of a player are fixed, see <see cref="RabbitEventConsts.FixedDrawRowIds"/>. Each later one
/// picks a random row from one or two pools.
/// </summary>
public sealed class ChouKaRow : StaticRow
{
    public int Id;
    [Bytes(32)] public string Pool = ""; // 普通 (normal), 中级 (middle) or 高级 (high)
    [Bytes(32)] public string CardId = "";
    public int Weight; // probability relative to the other rows
}
