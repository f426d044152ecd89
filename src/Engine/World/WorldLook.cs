namespace Engine;

/// <summary>Base class of everything that is drawn in the world at the place of its object.</summary>
public abstract class WorldLook : Component
{
    /// <summary>Factor for the drawn size. Unlike the scale of the object, it does not change where the player can tap it.</summary>
    [field: NotCopied] // a copy of an object that still grows would stay small
    public float DrawnSize { get; set; } = 1;
}
