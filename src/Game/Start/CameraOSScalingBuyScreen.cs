namespace Game.Start;

/// <summary>Lets the camera on or below its object show 100 units of the screen as one unit of the world.</summary>
[Unreached]
public sealed class CameraOSScalingBuyScreen : Component
{
    protected override void Started() => Object.GetInChildren<Camera>()!.Size = Screen.Width / 200f;
}
