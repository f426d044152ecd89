namespace Game.Start;

/// <summary>The camera on or below its object shows a unit of the world's height for every 100 units of the screen's width.</summary>
[Unreached]
public sealed class CameraOSScalingBuyScreen : Component
{
    protected override void Started() => Object.GetInChildren<Camera>()!.Size = Screen.Width / 200f;
}
