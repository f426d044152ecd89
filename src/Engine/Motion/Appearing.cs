using System.Numerics;

namespace Engine;

/// <summary>
/// Lets things in the world grow when they appear, and shrink when they disappear. Only their pictures do: for taps and for all other code
/// they are there or gone at once.
/// </summary>
public static class Appearing
{
    /// <summary>Lets a new object grow from nothing to its size.</summary>
    public static void Grow(this SceneObject thing, float seconds)
    {
        if (!Stage.IsDrawn) return;
        foreach (var look in thing.AllInChildren<WorldLook>()) look.DrawnSize = 0;
        thing.ChangeDrawnSize(1, seconds);
    }

    /// <summary>Lets an object shrink to nothing before it is destroyed.</summary>
    public static void Shrink(this SceneObject thing, float seconds)
    {
        if (Stage.IsDrawn) thing.ChangeDrawnSize(0, seconds);
    }

    /// <summary>Leaves a copy of an object's picture, which shrinks. Call it right before the object is hidden or destroyed.</summary>
    /// <param name="parent">parent of the copy; null: that of the object</param>
    public static void LeaveShrinkingPicture(this SceneObject thing, float seconds, SceneObject? parent = null)
    {
        if (!Stage.IsDrawn || !thing.IsActive) return;
        var picture = thing.CopyLook();
        if (parent != null) picture.SetParent(parent, keepWorldPose: true);
        picture.ChangeDrawnSize(0, seconds).Then(picture.Destroy);
    }

    /// <summary>Leaves a copy of an object's picture, which sinks into the ground. Call it right before the object is hidden.</summary>
    public static void LeaveSinkingPicture(this SceneObject thing, float depth, float seconds)
    {
        if (!Stage.IsDrawn || !thing.IsActive) return;
        var picture = thing.CopyLook();
        picture.MoveTo(picture.Position - depth * Vector3.UnitY, seconds).Then(picture.Destroy);
    }

    static Tween ChangeDrawnSize(this SceneObject thing, float size, float seconds)
    {
        WorldLook[] looks = [.. thing.AllInChildren<WorldLook>()];
        return Tween.Float(thing, () => looks.Length > 0 ? looks[0].DrawnSize : 0, SetAll, size, seconds);

        void SetAll(float newSize)
        {
            foreach (var look in looks) look.DrawnSize = newSize;
        }
    }
}
