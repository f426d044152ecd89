namespace Game.Core;

/// <summary>Panels write their numbers anew in every frame, so a text that was made lately is handed out again.</summary>
sealed class TextMemory<TKey>(Func<TKey, string> write) where TKey : struct
{
    const int Room = 1000;
    readonly Dictionary<TKey, string> texts = [];

    public string this[TKey key]
    {
        get
        {
            if (texts.TryGetValue(key, out var known)) return known;
            if (texts.Count == Room) texts.Clear();
            return texts[key] = write(key);
        }
    }
}
