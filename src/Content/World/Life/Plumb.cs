namespace Content.World.Life;

/// <summary>Lets its object hang straight down, such as the line of a fishing rod, whatever the rotation of the parent.</summary>
sealed class Plumb : Component
{
    protected override void LateFrame()
    {
        if (Stage.IsDrawn) Object.Rotation = Quaternion.Identity;
    }
}
