namespace Game.Core;

/// <summary>Caches formatted texts, because panels format the same numbers in every frame. Only a new text is allocated.</summary>
sealed class TextCache<TKey>(Func<TKey, string> write) where TKey : struct
{
    const int Capacity = 1000;

    readonly Dictionary<TKey, string> texts = [];

    public string this[TKey key]
    {
        get
        {
            if (texts.TryGetValue(key, out var cached)) return cached;
            if (texts.Count == Capacity) texts.Clear();
            var text = write(key);
            texts[key] = text;
            return text;
        }
    }
}
