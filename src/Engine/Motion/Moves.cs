using System.Numerics;

namespace Engine;

/// <summary>Tweens that move, scale and rotate an object.</summary>
public static class Moves
{
    public static Tween MoveTo(this SceneObject thing, Vector3 position, float seconds) =>
        Tween.Vector(thing, () => thing.Position, value => thing.Position = value, position, seconds);

    public static Tween MoveLocalTo(this SceneObject thing, Vector3 position, float seconds) =>
        Tween.Vector(thing, () => thing.LocalPosition, value => thing.LocalPosition = value, position, seconds);

    public static Tween ScaleTo(this SceneObject thing, Vector3 scale, float seconds) =>
        Tween.Vector(thing, () => thing.LocalScale, value => thing.LocalScale = value, scale, seconds);

    public static Tween ScaleTo(this SceneObject thing, float scale, float seconds) => thing.ScaleTo(new Vector3(scale), seconds);

    /// <summary>Rotates the object the shorter way round. Stops its previous rotation if that is still running.</summary>
    public static Tween TurnLocalTo(this SceneObject thing, Quaternion rotation, float seconds)
    {
        var tween = Tween.Of(thing, () => thing.LocalRotation, value => thing.LocalRotation = value, rotation, seconds, Quaternion.Slerp);
        return thing.ReplaceRotationTween(tween);
    }

    /// <summary>Moves along a path at constant speed. The path is in the coordinates of the object's parent.</summary>
    public static Tween Follow(this SceneObject thing, Curve path, float seconds, bool faceForward = false)
    {
        return Tween.Float(thing, get: () => 0, set: MoveToDistance, end: path.Length, seconds).With(Ease.Linear);

        void MoveToDistance(float distance)
        {
            thing.LocalPosition = path.PointAt(distance);
            if (faceForward) thing.LocalRotation = Angles.RotationTowards(path.DirectionAt(distance));
        }
    }
}
