namespace Game.Ui.Motion;

/// <summary>Hangs over a point of the world, wherever the camera goes, and rises from there.</summary>
public sealed class RisingSign : Component
{
    Vector3 point;
    Vector2 offset;

    public static RisingSign Hang(SceneObject sign, Vector3 point, Vector2 offset = default)
    {
        var rising = sign.Add<RisingSign>();
        (rising.point, rising.offset) = (point, offset);
        rising.LateFrame(); // it may be seen before its first frame
        return rising;
    }

    public Tween Rise(float way, float seconds) => Tween.Float(Object, () => offset.Y, value => offset.Y = value, offset.Y + way, seconds);

    protected override void LateFrame() => Object.LocalPosition = new Vector3(GameUtils.WorldToCanvasPosition(point) + offset, 0);
}
