namespace Content.World.Life;

/// <summary>Hangs straight down, however its parent is turned.</summary>
sealed class Plumb : Component
{
    protected override void LateFrame()
    {
        if (Stage.IsDrawn) Object.Rotation = Quaternion.Identity;
    }
}
