namespace Game.Ui.Motion;

/// <summary>Hangs over a point of the world, wherever the camera goes, and rises from there.</summary>
public sealed class RisingSign : Component
{
    Vector3 point;
    float height;

    public static RisingSign Hang(SceneObject sign, Vector3 point, float height = 0)
    {
        var rising = sign.Add<RisingSign>();
        (rising.point, rising.height) = (point, height);
        rising.LateFrame(); // it may be seen before its first frame
        return rising;
    }

    public Tween Rise(float way, float seconds) => Tween.Float(Object, () => height, value => height = value, height + way, seconds);

    protected override void LateFrame() => Object.LocalPosition = new Vector3(GameUtils.WorldToCanvasPosition(point) + new Vector2(0, height), 0);
}
