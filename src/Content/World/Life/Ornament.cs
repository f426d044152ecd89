namespace Content.World.Life;

/// <summary>Something that moves only to be looked at: it rests while nobody sees it.</summary>
abstract class Ornament : Component
{
    protected sealed override void Frame()
    {
        if (Stage.IsDrawn) Move();
    }

    /// <summary>To where it is at this moment, wherever it was before.</summary>
    protected abstract void Move();
}
