namespace Content.World.Life;

/// <summary>Makes an object, such as a fishing line, hang straight down however its parent is rotated.</summary>
sealed class Plumb : Component
{
    protected override void LateFrame()
    {
        if (Stage.IsDrawn) Object.Rotation = Quaternion.Identity;
    }
}
