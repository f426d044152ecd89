namespace Game.OldQuarter;

/// <summary>Tells the log what the pointer is held on.</summary>
public sealed class RayTest : Component
{
    protected override void Frame()
    {
        if (Pointer.IsHeld && Rays.Nearest(Camera.Main!.RayThrough(Pointer.Position)) is { } hit) Log.Warning("click object name is " + hit.Object.Name);
    }
}
