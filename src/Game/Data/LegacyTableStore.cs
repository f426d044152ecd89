namespace Game.Data;

/// <summary>
/// An older store for the design tables, replaced by <see cref="XStaticMgr"/>. It is always empty, so every request logs that the table is
/// missing.
/// </summary>
[Unreached]
public sealed class LegacyTableStore
{
    static LegacyTableStore? instance;

    public Dictionary<Type, StaticTable> Tables { get; } = [];
    public string BasePath { get; private set; } = "";

    public static LegacyTableStore GetInstance()
    {
        if (instance != null) return instance;
        instance = new LegacyTableStore();
        instance.Init();
        return instance;
    }

    public void Init()
    {
        Tables.Clear();
        BasePath = StreamingAssetsPaths.GetInstance().platformPath + "Table/";
    }

    public byte[] ReadTableFile(string name) => FileBytesUtil.ReadAllBytes(BasePath + name);

    public StaticTable<T>? GetTable<T>() where T : StaticRow, new()
    {
        if (Tables.GetValueOrDefault(typeof(T)) is StaticTable<T> table) return table;
        Log.Error("查找表数据，未找到表： " + typeof(T).Name);
        return null;
    }

    public int GetCount<T>() where T : StaticRow, new() => GetTable<T>()?.Count ?? 0;

    public T? Get<T>(RowKey id) where T : StaticRow, new() => GetTable<T>()?.Get(id);
}
