using System.Numerics;

namespace Engine;

/// <summary>The movements of an object, as tweens.</summary>
public static class Moves
{
    public static Tween MoveTo(this SceneObject thing, Vector3 position, float seconds) =>
        Tween.Vector(thing, () => thing.Position, value => thing.Position = value, position, seconds);

    public static Tween MoveLocalTo(this SceneObject thing, Vector3 position, float seconds) =>
        Tween.Vector(thing, () => thing.LocalPosition, value => thing.LocalPosition = value, position, seconds);

    public static Tween ScaleTo(this SceneObject thing, Vector3 scale, float seconds) =>
        Tween.Vector(thing, () => thing.LocalScale, value => thing.LocalScale = value, scale, seconds);

    public static Tween ScaleTo(this SceneObject thing, float scale, float seconds) => thing.ScaleTo(new Vector3(scale), seconds);

    /// <summary>Turns the shortest way. An earlier turn of the same object ends.</summary>
    public static Tween TurnLocalTo(this SceneObject thing, Quaternion rotation, float seconds) =>
        thing.ReplaceTurn(Tween.Of(thing, () => thing.LocalRotation, value => thing.LocalRotation = value, rotation, seconds, Quaternion.Slerp));

    /// <summary>Travels along a path at constant speed. The path lies in the space of the object's parent.</summary>
    public static Tween Follow(this SceneObject thing, Curve path, float seconds, bool faceForward = false) =>
        Tween.Float(thing, () => 0, distance =>
        {
            thing.LocalPosition = path.PointAt(distance);
            if (faceForward) thing.LocalRotation = Angles.Looking(path.DirectionAt(distance));
        }, path.Length, seconds).With(Ease.Linear);
}
