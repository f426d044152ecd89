using System.Numerics;

namespace Engine;

/// <summary>
/// A sheet of the interface: everything below its object is drawn on it. Flat canvases lie over the world in one common
/// space of canvas units, origin at the screen's centre, higher <see cref="Order"/> on top, later ones above earlier ones.
/// </summary>
public sealed class Canvas : Component
{
    static readonly List<Canvas> shown = [];

    public int Order { get; set; }

    /// <summary>
    /// A sign at a place of the world, seen by the main camera. It faces the screen and keeps its size; it lies below all
    /// flat canvases.
    /// </summary>
    public bool StandsInWorld { get; set; }

    /// <summary>When false, taps go through to what lies below.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>All canvases on stage, the lowest first.</summary>
    internal static List<Canvas> BackToFront
    {
        get
        {
            for (var i = 1; i < shown.Count; i++)
                for (var j = i; j > 0 && shown[j].LiesBelow(shown[j - 1]); j--)
                    (shown[j], shown[j - 1]) = (shown[j - 1], shown[j]);
            return shown;
        }
    }

    /// <summary>Takes a point of an object to the screen, origin at the bottom left.</summary>
    public static Vector2 ToScreen(SceneObject thing, Vector2 localPoint) =>
        Vector2.Transform(localPoint, PlacingOf(thing)) + Screen.Center;

    /// <summary>Takes a point of the screen to an object of the interface.</summary>
    public static Vector2 ToLocal(SceneObject thing, Vector2 screenPoint) =>
        Matrix3x2.Invert(PlacingOf(thing), out var inverse) ? Vector2.Transform(screenPoint - Screen.Center, inverse) : default;

    /// <summary>From an object of the interface to canvas units.</summary>
    static Matrix3x2 PlacingOf(SceneObject thing) =>
        thing.GetInParents<Canvas>() is { } canvas ? canvas.Sheet.PlacingOf(thing) : new CanvasSheet().PlacingOf(thing);

    internal CanvasSheet Sheet => StandsInWorld ? CanvasSheet.At(Object) : new CanvasSheet();

    protected override void Shown() => shown.Add(this);
    protected override void Hidden() => shown.Remove(this);

    bool LiesBelow(Canvas other) => (StandsInWorld ? 0 : 1, Order).CompareTo((other.StandsInWorld ? 0 : 1, other.Order)) < 0;
}

/// <summary>How the objects of one canvas come to the screen. The plain one is for flat canvases.</summary>
internal readonly struct CanvasSheet
{
    readonly bool isSign;
    readonly Matrix4x4 fromWorld;

    CanvasSheet(Matrix4x4 fromWorld) => (isSign, this.fromWorld) = (true, fromWorld);

    /// <summary>Undoes where and how the sign's object stands, and puts it where the camera sees it.</summary>
    public static CanvasSheet At(SceneObject sign)
    {
        if (Camera.Main is not { } camera || !Matrix4x4.Invert(sign.World, out var toSign)) return new CanvasSheet(default);
        var place = camera.ToScreen(sign.Position) - Screen.Center;
        return new CanvasSheet(toSign * Matrix4x4.CreateScale(sign.LocalScale) * Matrix4x4.CreateTranslation(place.X, place.Y, 0));
    }

    public Matrix3x2 PlacingOf(SceneObject thing)
    {
        var placing = isSign ? thing.World * fromWorld : thing.World;
        return new Matrix3x2(placing.M11, placing.M12, placing.M21, placing.M22, placing.M41, placing.M42);
    }
}
