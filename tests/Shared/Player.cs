using System.Numerics;
using Engine;

namespace Testing;

/// <summary>Does with the screen what a player can do, frame by frame.</summary>
public static class Player
{
    const double FrameSeconds = 1.0 / Time.FramesPerSecond;

    /// <summary>Taps the middle of a widget or of a thing in the world. What is covered cannot be tapped.</summary>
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

    public static void Press(SceneObject thing)
    {
        var place = PlaceOf(thing);
        var hit = PointerEvents.HitsAt(place).FirstOrDefault();
        for (var each = hit; each != thing; each = each.Parent)
            if (each == null) throw new InvalidOperationException($"{thing} cannot be tapped: there is {hit?.ToString() ?? "nothing"} in its place.");
        PressAt(place);
    }

    public static void PressAt(Vector2 position) => Report(position, isHeld: true);

    /// <summary>Moves the finger, or the mouse while nothing is pressed, in several frames.</summary>
    public static void MoveTo(Vector2 position, int frames = 5)
    {
        var start = Pointer.Position;
        for (var i = 1; i <= frames; i++) Report(Vector2.Lerp(start, position, i / (float)frames), Pointer.IsHeld);
    }

    public static void Release() => Report(Pointer.Position, isHeld: false);

    public static void Wait(double seconds)
    {
        for (var frames = Math.Ceiling(seconds / FrameSeconds - 0.001); frames > 0; frames--) WaitFrame();
    }

    public static void WaitFrame() => Report(Pointer.Position, Pointer.IsHeld);

    /// <summary>Where a thing is on the screen.</summary>
    public static Vector2 PlaceOf(SceneObject thing) =>
        thing.Get<Rect>() is { } rect ? Canvas.ToScreen(thing, rect.Center)
        : Camera.Main?.ToScreen(thing.Position) ?? throw new InvalidOperationException($"{thing} cannot be seen: there is no camera.");

    static void Report(Vector2 position, bool isHeld)
    {
        Pointer.Report(position, isHeld);
        Stage.Frame(FrameSeconds);
    }
}
