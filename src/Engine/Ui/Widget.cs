namespace Engine;

/// <summary>A part of the interface that has a rectangle.</summary>
public abstract class Widget : Component
{
    Rect? rect;

    public Rect Rect => rect ??= Object.GetOrAdd<Rect>();
}
