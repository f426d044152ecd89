using System.Numerics;

namespace Engine;

/// <summary>One thing that the pointer did. Positions are on the logical screen, origin at the bottom left.</summary>
public sealed record PointerEvent(Vector2 Position, Vector2 Delta, Vector2 PressPosition, SceneObject? Pressed, SceneObject? Hit);

// Components with these interfaces are told what the pointer does to their object, or to something below it that does
// not handle it itself. All components of one object that handle a kind of event get it.

/// <summary>The release goes where the press went, wherever the pointer is by then.</summary>
public interface IPressHandler
{
    void OnPress(PointerEvent press);
    void OnRelease(PointerEvent release);
}

/// <summary>Pressed and released on the same object. Comes after the release.</summary>
public interface IClickHandler
{
    void OnClick(PointerEvent click);
}

/// <summary>A drag belongs to the object on which the press began.</summary>
public interface IDragHandler
{
    void OnBeginDrag(PointerEvent drag);
    void OnDrag(PointerEvent drag);
    void OnEndDrag(PointerEvent drag);
}

/// <summary>Something was dragged here and let go.</summary>
public interface IDropHandler
{
    void OnDrop(PointerEvent drop);
}

public interface IHoverHandler
{
    void OnEnter(PointerEvent pointer);
    void OnExit(PointerEvent pointer);
}

public interface IWheelHandler
{
    /// <summary>Turns of the wheel, up is positive.</summary>
    void OnWheel(float turns);
}
