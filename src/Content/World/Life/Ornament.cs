namespace Content.World.Life;

/// <summary>Base class for purely decorative movements. They are skipped in frames that are not drawn.</summary>
abstract class Ornament : Component
{
    protected sealed override void Frame()
    {
        if (Stage.IsDrawn) Move();
    }

    /// <summary>Sets the pose for the current time. It must not depend on the previous pose, because frames may be skipped.</summary>
    protected abstract void Move();
}
