namespace Engine;

/// <summary>A component of the interface that has a rectangle.</summary>
public abstract class Widget : Component
{
    Rect? rect;

    /// <summary>The rectangle of this object. It is added when it is first needed.</summary>
    public Rect Rect => rect ??= Object.GetOrAdd<Rect>();
}
