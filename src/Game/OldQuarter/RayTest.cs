namespace Game.OldQuarter;

/// <summary>A developer tool that logs the name of the object under the pointer while the pointer is held.</summary>
public sealed class RayTest : Component
{
    protected override void Frame()
    {
        if (!Pointer.IsHeld) return;
        if (Rays.Nearest(Camera.Main!.RayThrough(Pointer.Position)) is { } hit) Log.Warning("click object name is " + hit.Object.Name);
    }
}
