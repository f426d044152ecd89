namespace Game.Ui.Motion;

/// <summary>
/// Keeps a UI label over a fixed point of the world while the camera moves, and can make it rise from there. Only the label's first child,
/// its face, is visible. Faces move aside for those of newer labels; the labels themselves stay in place.
/// </summary>
public sealed class RisingSign : Component
{
    /// <summary>Maximum horizontal distance of a face from the middle of the screen. Farther out, the edge would cut it off.</summary>
    const float MaxFaceX = 370;

    /// <summary>Space that a full-size face needs, in canvas units.</summary>
    static readonly Vector2 faceSize = new(320, 78);

    /// <summary>Maximum step up or down, about one line. A face that would have to move farther disappears instead.</summary>
    const float MaxStep = 80;

    /// <summary>How fast a face moves aside, as a share of the remaining distance per second.</summary>
    const float StepRate = 30;

    /// <summary>If more labels than this are already on the screen, a new one is smaller.</summary>
    const int MaxLargeSigns = 4;
    const float ShrinkPerSign = 0.02f, MinScale = 0.7f;

    /// <summary>All labels of this kind, including those off screen and those that have disappeared.</summary>
    static readonly List<RisingSign> all = [];

    SceneObject face = null!;
    FadeGroup faceFade = null!;
    Vector3 worldPoint;
    Vector2 offset;
    float scale;

    /// <summary>Offset of the face from the label before the face moves aside, in canvas units.</summary>
    Vector2 faceOffset;

    /// <summary>How far up the face has to move, in canvas units; negative: down.</summary>
    float step;

    Vector2 LabelPlace => new(Object.LocalPosition.X, Object.LocalPosition.Y);

    /// <summary>Position of the face after it has moved aside, relative to the centre of the screen.</summary>
    Vector2 FacePlace => LabelPlace + faceOffset + new Vector2(0, step);

    /// <summary>Whether the face has disappeared, because it would have had to move too far.</summary>
    bool IsCrowdedOut => MathF.Abs(step) > MaxStep;

    bool IsInSight =>
        !IsCrowdedOut && MathF.Abs(FacePlace.X) < Screen.Width / 2 && MathF.Abs(FacePlace.Y) < Screen.Height / 2;

    /// <summary>Keeps a label over a point of the world until the label is destroyed.</summary>
    /// <param name="offset">from the point to the label, in canvas units</param>
    /// <param name="facePoint">
    /// the point over which the face appears, if it is a different one: a boat's model may lie beside the boat's own position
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

    /// <summary>
    /// Puts the face over a point of the world. Near the left or right edge of the screen, moves it inwards so that it is not cut off.
    /// </summary>
    void PlaceFace(Vector3 point)
    {
        var place = GameUtils.WorldToCanvasPosition(point) + offset;
        var isOutOfSight = MathF.Abs(place.X) > Screen.Width / 2; // then the face must stay out of sight, too
        if (!isOutOfSight) place.X = Math.Clamp(place.X, -MaxFaceX, MaxFaceX);
        faceOffset = place - LabelPlace;
        face.LocalPosition = new Vector3(faceOffset, 0);
    }

    /// <summary>Makes the faces covered by this one move aside, and then those that they cover in turn.</summary>
    /// <param name="direction">1: moves those above up; -1: moves those below down</param>
    void MakeRoom(int direction)
    {
        if (IsCrowdedOut) return;
        foreach (var other in all)
        {
            if (other == this || other.IsCrowdedOut) continue;
            var distance = (other.FacePlace - FacePlace) * new Vector2(1, direction); // y counts in the direction of the movement
            var overlap = faceSize * scale - new Vector2(MathF.Abs(distance.X), distance.Y);
            var isCovered = distance.Y >= 0 && overlap is { X: > 0, Y: > 0 };
            if (!isCovered) continue;
            other.step += overlap.Y * direction;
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
        var stepShare = Math.Min(1, Time.RealDelta * StepRate);
        face.LocalPosition += new Vector3(0, missingStep * stepShare, 0);
        faceFade.Alpha = IsCrowdedOut ? 0 : 1;
    }
}
