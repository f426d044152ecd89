using System.Numerics;

namespace Engine;

/// <summary>Data of one pointer event. Positions are in units of <see cref="Screen"/>, with the origin at its lower left corner.</summary>
/// <param name="Pressed">the object that is pressed; null once it is released</param>
/// <param name="Hit">the frontmost object under the pointer; null while something is dragged</param>
public sealed record PointerEvent(Vector2 Position, Vector2 Delta, Vector2 PressPosition, SceneObject? Pressed, SceneObject? Hit);

// Components implement these interfaces to get the pointer events of their object, and of its descendants that do not handle them. If
// several components of one object handle the same kind of event, all of them get it.

/// <summary>Gets presses and releases. A release is sent to the object that was pressed, wherever the pointer is by then.</summary>
public interface IPressHandler
{
    void OnPress(PointerEvent press);
    void OnRelease(PointerEvent release);
}

/// <summary>A click is a press and a release on the same object. It is sent after the release.</summary>
public interface IClickHandler
{
    void OnClick(PointerEvent click);
}

/// <summary>All events of a drag are sent to the object on which it began.</summary>
public interface IDragHandler
{
    void OnBeginDrag(PointerEvent drag);
    void OnDrag(PointerEvent drag);
    void OnEndDrag(PointerEvent drag);
}

/// <summary>A drop is the end of a drag over this object.</summary>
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
    /// <param name="turns">steps of the mouse wheel; positive: up</param>
    void OnWheel(float turns);
}
