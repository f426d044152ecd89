namespace Content.World.Life;

/// <summary>Base class of movements that are only decoration. They are skipped in frames that are not drawn.</summary>
abstract class Ornament : Component
{
    protected sealed override void Frame()
    {
        if (Stage.IsDrawn) Move();
    }

    /// <summary>Sets the pose for the current time. It must not depend on the pose before, because frames may be missing.</summary>
    protected abstract void Move();
}
