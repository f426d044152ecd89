using System.Numerics;

namespace Engine;

/// <summary>
/// Draws the widgets of its object and of all descendants over the world. Their positions are in canvas units, which are the units of
/// <see cref="Screen"/>, with the origin at the centre of the screen.
/// </summary>
public sealed class Canvas : Component
{
    static readonly List<Canvas> shown = [];

    /// <summary>Canvases with a higher order are drawn on top. If the order is equal, the one shown last is on top.</summary>
    public int Order { get; set; }

    /// <summary>
    /// Whether this is a sign in the world, such as a badge over a building. It is drawn where the main camera sees its object, but
    /// always faces the screen and keeps its size. Signs lie below all other canvases.
    /// </summary>
    public bool StandsInWorld { get; set; }

    /// <summary>When false, taps go through to the canvases below and to the world.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>All active canvases, the lowest first.</summary>
    internal static List<Canvas> BackToFront
    {
        get
        {
            // insertion sort, which keeps the order of equal canvases
            for (var i = 1; i < shown.Count; i++)
                for (var j = i; j > 0 && shown[j].LiesBelow(shown[j - 1]); j--)
                    (shown[j], shown[j - 1]) = (shown[j - 1], shown[j]);
            return shown;
        }
    }

    /// <summary>Converts a point in a widget's local coordinates to the screen, whose origin is at the bottom left.</summary>
    public static Vector2 ToScreen(SceneObject thing, Vector2 localPoint) =>
        Vector2.Transform(localPoint, LocalToCanvas(thing)) + Screen.Center;

    /// <summary>Converts a point of the screen to a widget's local coordinates.</summary>
    public static Vector2 ToLocal(SceneObject thing, Vector2 screenPoint) =>
        Matrix3x2.Invert(LocalToCanvas(thing), out var inverse) ? Vector2.Transform(screenPoint - Screen.Center, inverse) : default;

    /// <summary>Returns the transform from an object's local coordinates to canvas units.</summary>
    static Matrix3x2 LocalToCanvas(SceneObject thing)
    {
        var space = thing.GetInParents<Canvas>()?.Space ?? new CanvasSpace();
        return space.LocalToCanvas(thing);
    }

    internal CanvasSpace Space => StandsInWorld ? CanvasSpace.At(Object) : new CanvasSpace();

    protected override void Shown() => shown.Add(this);
    protected override void Hidden() => shown.Remove(this);

    bool LiesBelow(Canvas other)
    {
        if (StandsInWorld != other.StandsInWorld) return StandsInWorld; // signs lie below all other canvases
        return Order < other.Order;
    }
}

/// <summary>
/// Converts local coordinates of objects on one canvas to canvas units. The default value is for all canvases except signs in the world.
/// </summary>
internal readonly struct CanvasSpace
{
    readonly bool isSign;
    readonly Matrix4x4 worldToCanvas;

    CanvasSpace(Matrix4x4 worldToCanvas)
    {
        isSign = true;
        this.worldToCanvas = worldToCanvas;
    }

    /// <summary>
    /// Returns the space of a sign in the world: the sign is drawn where the main camera sees its object, but always upright and at the
    /// same size.
    /// </summary>
    public static CanvasSpace At(SceneObject sign)
    {
        var hidden = new CanvasSpace(default); // the zero matrix reduces everything to a point
        if (Camera.Main is not { } camera) return hidden;
        var hasSize = Matrix4x4.Invert(sign.WorldMatrix, out var worldToSign);
        if (!hasSize) return hidden;

        // worldToSign undoes the sign's rotation and all scales; then only its own scale and its position on the canvas are applied
        var positionOnCanvas = camera.ToScreen(sign.Position) - Screen.Center;
        var ownScale = Matrix4x4.CreateScale(sign.LocalScale);
        var shift = Matrix4x4.CreateTranslation(positionOnCanvas.X, positionOnCanvas.Y, 0);
        return new CanvasSpace(worldToSign * ownScale * shift);
    }

    /// <summary>Returns the transform from an object's local coordinates to canvas units.</summary>
    public Matrix3x2 LocalToCanvas(SceneObject thing)
    {
        var matrix = isSign ? thing.WorldMatrix * worldToCanvas : thing.WorldMatrix;
        return new Matrix3x2(matrix.M11, matrix.M12, matrix.M21, matrix.M22, matrix.M41, matrix.M42);
    }
}
