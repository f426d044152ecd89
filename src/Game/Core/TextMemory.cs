namespace Game.Core;

/// <summary>Panels write their numbers anew in every frame, so a text that was made lately is handed out again.</summary>
sealed class TextMemory<TKey>(Func<TKey, string> write) where TKey : struct, IEquatable<TKey>
{
    readonly (TKey Key, string? Text)[] places = new (TKey, string?)[256];

    public string this[TKey key]
    {
        get
        {
            ref var place = ref places[(uint)key.GetHashCode() % (uint)places.Length];
            if (place.Text == null || !place.Key.Equals(key)) place = (key, write(key));
            return place.Text!;
        }
    }
}
