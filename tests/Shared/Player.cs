using System.Numerics;
using Engine;

namespace Testing;

/// <summary>A simulated player who can do what a real one can do with the pointer. Every change of the pointer takes a frame.</summary>
public static class Player
{
    const double FrameSeconds = 1.0 / Time.FramesPerSecond;

    /// <summary>Taps the middle of a widget or of a thing in the world. Throws if something else covers it.</summary>
    public static void Tap(SceneObject thing)
    {
        Press(thing);
        Release();
    }

    /// <inheritdoc cref="Tap(SceneObject)"/>
    public static void Tap(Component component) => Tap(component.Object);

    public static void TapAt(Vector2 position)
    {
        PressAt(position);
        Release();
    }

    /// <summary>Presses the middle of a widget or of a thing in the world. Throws if something else covers it.</summary>
    public static void Press(SceneObject thing)
    {
        var position = PlaceOf(thing);
        if (!CanHit(thing))
        {
            var hit = PointerEvents.HitsAt(position).FirstOrDefault();
            throw new InvalidOperationException($"{thing} cannot be tapped: there is {hit?.ToString() ?? "nothing"} in its place.");
        }
        PressAt(position);
    }

    /// <summary>Whether a press on the middle of the thing would hit it, and not something in front of it.</summary>
    public static bool CanHit(SceneObject thing)
    {
        var hit = PointerEvents.HitsAt(PlaceOf(thing)).FirstOrDefault();
        return thing.WithDescendants().Contains(hit);
    }

    public static void PressAt(Vector2 position) => Report(position, isHeld: true);

    /// <summary>Moves the pointer over several frames: as a drag if it is pressed, otherwise as a hovering mouse.</summary>
    public static void MoveTo(Vector2 position, int frames = 5)
    {
        var start = Pointer.Position;
        for (var i = 1; i <= frames; i++) Report(Vector2.Lerp(start, position, i / (float)frames), Pointer.IsHeld);
    }

    public static void Release() => Report(Pointer.Position, isHeld: false);

    /// <summary>Lets time pass without changing the pointer.</summary>
    public static void Wait(double seconds)
    {
        var frames = Math.Ceiling(seconds / FrameSeconds - 0.001); // 0.001 absorbs the rounding error of the division
        for (var i = 0; i < frames; i++) WaitFrame();
    }

    public static void WaitFrame() => Report(Pointer.Position, Pointer.IsHeld);

    /// <summary>Returns the screen position of a widget's centre, or of a thing in the world.</summary>
    public static Vector2 PlaceOf(SceneObject thing)
    {
        if (thing.Get<Rect>() is { } rect) return Canvas.ToScreen(thing, rect.Center);
        var camera = Camera.Main ?? throw new InvalidOperationException($"{thing} cannot be seen: there is no camera.");
        return camera.ToScreen(thing.Position);
    }

    static void Report(Vector2 position, bool isHeld)
    {
        Pointer.Report(position, isHeld);
        Stage.Frame(FrameSeconds);
    }
}
