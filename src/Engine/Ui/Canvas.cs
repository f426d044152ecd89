using System.Numerics;

namespace Engine;

/// <summary>
/// A sheet of the interface: everything below its object is drawn on it. Flat canvases lie over the world in one common
/// space of canvas units, origin at the screen's centre, higher <see cref="Order"/> on top, later ones above earlier ones.
/// </summary>
public sealed class Canvas : Component
{
    public int Order { get; set; }

    /// <summary>
    /// A sign at a place of the world, seen by the main camera. It faces the screen and keeps its size; it lies below all
    /// flat canvases.
    /// </summary>
    public bool StandsInWorld { get; set; }

    /// <summary>When false, taps go through to what lies below.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>Takes a point of an object to the screen, origin at the bottom left.</summary>
    public static Vector2 ToScreen(SceneObject thing, Vector2 localPoint) => Vector2.Transform(localPoint, Placing(thing)) + Screen.Center;

    /// <summary>Takes a point of the screen to an object of the interface.</summary>
    public static Vector2 ToLocal(SceneObject thing, Vector2 screenPoint) =>
        Matrix4x4.Invert(Placing(thing), out var inverse) ? Vector2.Transform(screenPoint - Screen.Center, inverse) : default;

    /// <summary>From an object of the interface to canvas units.</summary>
    static Matrix4x4 Placing(SceneObject thing)
    {
        var canvas = thing.GetInParents<Canvas>();
        return canvas is { StandsInWorld: true } ? thing.World * canvas.FromWorld : thing.World;
    }

    /// <summary>For a sign: takes the world around its object to its place on the screen.</summary>
    internal Matrix4x4 FromWorld
    {
        get
        {
            if (Camera.Main is not { } camera || !Matrix4x4.Invert(Object.World, out var toObject)) return default;
            var place = camera.ToScreen(Object.Position) - Screen.Center;
            return toObject * Matrix4x4.CreateScale(Object.LocalScale) * Matrix4x4.CreateTranslation(place.X, place.Y, 0);
        }
    }
}
