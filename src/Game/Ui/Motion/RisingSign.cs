namespace Game.Ui.Motion;

/// <summary>Keeps a label of the interface over a fixed point of the world while the camera moves, and lets it rise from there.</summary>
public sealed class RisingSign : Component
{
    Vector3 worldPoint;
    Vector2 offset;

    /// <summary>Keeps a label over a point of the world until the label is destroyed.</summary>
    /// <param name="offset">from the point to the label, in canvas units</param>
    public static RisingSign Pin(SceneObject sign, Vector3 point, Vector2 offset = default)
    {
        var rising = sign.Add<RisingSign>();
        rising.worldPoint = point;
        rising.offset = offset;
        rising.LateFrame(); // the label may be drawn before its first frame
        return rising;
    }

    /// <summary>Moves the label upwards.</summary>
    /// <param name="distance">in canvas units</param>
    public Tween Rise(float distance, float seconds) =>
        Tween.Float(Object, () => offset.Y, value => offset.Y = value, offset.Y + distance, seconds);

    protected override void LateFrame() => Object.LocalPosition = new Vector3(GameUtils.WorldToCanvasPosition(worldPoint) + offset, 0);
}
