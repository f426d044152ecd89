using System.Numerics;

namespace Engine;

/// <summary>
/// Animates how objects appear, disappear and move, although the game adds, removes and moves them immediately. For taps and all other
/// code, the change has already happened.
/// </summary>
public static class Pictures
{
    /// <summary>Shows a new object growing from nothing to its full size.</summary>
    public static void Grow(this SceneObject thing, float seconds, Func<float, float>? ease = null)
    {
        if (Stage.IsDrawn) thing.ChangeDrawnSize(from: 0, to: 1, seconds).With(ease ?? Ease.Default);
    }

    /// <summary>Shows an object shrinking to nothing before the caller destroys it.</summary>
    public static void Shrink(this SceneObject thing, float seconds)
    {
        if (Stage.IsDrawn) thing.ChangeDrawnSize(thing.GetDrawnSize(), to: 0, seconds);
    }

    /// <summary>
    /// Leaves behind a visual copy of an object, which shrinks towards its middle. Call it right before the object is hidden or destroyed.
    /// </summary>
    /// <param name="parent">parent of the copy; null: that of the object</param>
    public static void LeaveShrinkingPicture(this SceneObject thing, float seconds, SceneObject? parent = null)
    {
        if (!Stage.IsDrawn || !thing.IsActive) return;
        var positions = thing.AllInChildren<WorldLook>().Select(look => look.Object.Position).ToArray();
        if (positions.Length == 0) return;

        // The copy gets a parent in its middle: scaling that parent shrinks the copy towards this point.
        var average = positions.Aggregate(Vector3.Add) / positions.Length;
        var middle = new SceneObject("", parent ?? thing.Parent) { Position = average };
        thing.CopyLook().SetParent(middle, keepWorldPose: true);
        middle.LocalScale *= thing.GetDrawnSize(); // below 1 if the object is still growing
        middle.ScaleTo(0, seconds).Then(middle.Destroy);
    }

    /// <summary>Leaves behind a visual copy of an object, which sinks into the ground. Call it right before the object is hidden.</summary>
    public static void LeaveSinkingPicture(this SceneObject thing, float depth, float seconds)
    {
        if (!Stage.IsDrawn || !thing.IsActive) return;
        var picture = thing.CopyLook();
        picture.MoveTo(picture.Position - depth * Vector3.UnitY, seconds).Then(picture.Destroy);
    }

    /// <summary>
    /// Makes the visible child of an object glide to the object's new place, after the object itself has been moved there instantly.
    /// </summary>
    /// <param name="position">where the glide begins: the old place, in world coordinates, like <paramref name="rotation"/></param>
    /// <param name="height">height of the arc that it follows; 0: straight</param>
    public static Tween GlideFrom(this SceneObject picture, Vector3 position, Quaternion rotation, float seconds, float height = 0)
    {
        picture.Position = position;
        picture.Rotation = rotation;
        var start = picture.LocalPosition;
        var startRotation = picture.LocalRotation;
        return picture.ReplaceRotationTween(Tween.Float(picture, get: () => 0, Place, end: 1, seconds));

        void Place(float progress)
        {
            var rise = 4 * height * progress * (1 - progress); // a parabola: 0 at both ends, the full height in the middle
            picture.LocalPosition = start * (1 - progress) + new Vector3(0, rise, 0);
            var turnProgress = Ease.InQuart(progress); // mainly at the end, so that a boat arrives bow first
            picture.LocalRotation = Quaternion.Slerp(startRotation, Quaternion.Identity, turnProgress);
        }
    }

    static float GetDrawnSize(this SceneObject thing) => thing.GetInChildren<WorldLook>()?.DrawnSize ?? 1;

    /// <summary>Animates the size at which all visible parts of an object are drawn. The object itself keeps its scale.</summary>
    static Tween ChangeDrawnSize(this SceneObject thing, float from, float to, float seconds)
    {
        WorldLook[] looks = [.. thing.AllInChildren<WorldLook>()];
        foreach (var look in looks) look.FirstPart = looks[0].Object;
        SetAll(from);
        return Tween.Float(thing, () => from, SetAll, to, seconds);

        void SetAll(float size)
        {
            foreach (var look in looks) look.DrawnSize = size;
        }
    }
}
