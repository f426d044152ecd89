namespace Game.Ui.Motion;

/// <summary>
/// Keeps a label of the interface over a fixed point of the world while the camera moves, and lets it rise from there. Labels make way for
/// newer ones, but only with their faces: the face, the first child, is all that is seen of a label. The label itself keeps to its place.
/// </summary>
public sealed class RisingSign : Component
{
    /// <summary>Largest distance of a face from the middle of the screen. Farther out, the edge would cut it off.</summary>
    const float MaxFaceX = 370;

    /// <summary>Space that a face of full size needs, in canvas units.</summary>
    static readonly Vector2 faceSize = new(320, 78);

    /// <summary>Largest step up or down, about a line. A face that would have to step farther disappears instead.</summary>
    const float MaxStep = 80;

    /// <summary>Speed at which a face steps aside: share of the remaining way per second.</summary>
    const float StepRate = 30;

    /// <summary>If there are already more labels than this on the screen, a new one is smaller.</summary>
    const int MaxLargeSigns = 4;
    const float ShrinkPerSign = 0.02f, MinScale = 0.7f;

    /// <summary>All labels of this kind, also those outside the screen and those that have disappeared.</summary>
    static readonly List<RisingSign> all = [];

    SceneObject face = null!;
    FadeGroup faceFade = null!;
    Vector3 worldPoint;
    Vector2 offset;
    float scale;

    /// <summary>Offset of the face from the label before the face steps aside, in canvas units.</summary>
    Vector2 faceOffset;

    /// <summary>How far the face has to step up, in canvas units.</summary>
    float step;

    Vector2 LabelPlace => new(Object.LocalPosition.X, Object.LocalPosition.Y);

    /// <summary>Where the face is after its step, measured from the centre of the screen.</summary>
    Vector2 FacePlace => LabelPlace + faceOffset + new Vector2(0, step);

    /// <summary>Whether the face would have to step too far, and has disappeared instead.</summary>
    bool IsCrowdedOut => MathF.Abs(step) > MaxStep;

    bool IsInSight =>
        !IsCrowdedOut && MathF.Abs(FacePlace.X) < Screen.Width / 2 && MathF.Abs(FacePlace.Y) < Screen.Height / 2;

    /// <summary>Keeps a label over a point of the world until the label is destroyed.</summary>
    /// <param name="offset">from the point to the label, in canvas units</param>
    /// <param name="facePoint">
    /// the point over which the face is seen, if that is another one: the model of a boat may lie beside the boat's own place
    /// </param>
    public static RisingSign Pin(SceneObject sign, Vector3 point, Vector2 offset = default, Vector3? facePoint = null)
    {
        var rising = sign.Add<RisingSign>();
        rising.worldPoint = point;
        rising.offset = offset;
        rising.LateFrame(); // the label may be drawn before its first frame
        rising.PlaceFace(facePoint ?? point);
        rising.MakeRoom(direction: 1);
        rising.MakeRoom(direction: -1);
        return rising;
    }

    /// <summary>Moves the label upwards.</summary>
    /// <param name="distance">in canvas units</param>
    public Tween Rise(float distance, float seconds) =>
        Tween.Float(Object, () => offset.Y, value => offset.Y = value, offset.Y + distance, seconds);

    /// <summary>Puts the face over a point of the world. Near the left or right edge of the screen, the face stays whole.</summary>
    void PlaceFace(Vector3 point)
    {
        var place = GameUtils.WorldToCanvasPosition(point) + offset;
        var isOutOfSight = MathF.Abs(place.X) > Screen.Width / 2; // the label of such a boat must not be seen either
        if (!isOutOfSight) place.X = Math.Clamp(place.X, -MaxFaceX, MaxFaceX);
        faceOffset = place - LabelPlace;
        face.LocalPosition = new Vector3(faceOffset, 0);
    }

    /// <summary>Lets the faces that this one covers step aside, and then those that they cover themselves.</summary>
    /// <param name="direction">1: those above step up; -1: those below step down</param>
    void MakeRoom(int direction)
    {
        if (IsCrowdedOut) return;
        foreach (var other in all)
        {
            var distance = (other.FacePlace - FacePlace) * new Vector2(1, direction);
            var missing = faceSize * scale - new Vector2(MathF.Abs(distance.X), distance.Y);
            var isInWay = other != this && !other.IsCrowdedOut && distance.Y >= 0 && missing is { X: > 0, Y: > 0 };
            if (!isInWay) continue;
            other.step += missing.Y * direction;
            other.MakeRoom(direction);
        }
    }

    protected override void Created()
    {
        face = Object.Children[0];
        faceFade = face.Add<FadeGroup>();
        var signsInSight = all.Count(sign => sign.IsInSight);
        scale = Math.Clamp(1 - (signsInSight - MaxLargeSigns) * ShrinkPerSign, MinScale, 1);
        face.LocalScale = new Vector3(scale);
    }

    protected override void Shown() => all.Add(this);
    protected override void Hidden() => all.Remove(this);

    protected override void LateFrame()
    {
        Object.LocalPosition = new Vector3(GameUtils.WorldToCanvasPosition(worldPoint) + offset, 0);
        var missingStep = faceOffset.Y + step - face.LocalPosition.Y;
        face.LocalPosition += new Vector3(0, missingStep * Math.Min(1, Time.RealDelta * StepRate), 0);
        faceFade.Alpha = IsCrowdedOut ? 0 : 1;
    }
}
