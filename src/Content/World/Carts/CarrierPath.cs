using Content.World.Village;

namespace Content.World.Carts;

/// <summary>Registers the closed path on the village's road that the carriers walk.</summary>
static class CarrierPath
{
    /// <summary>Duration of a lap at speed 1. The game gives each carrier its own speed.</summary>
    const float SecondsPerLap = 10;

    /// <summary>Registers the path. Its points are relative to the start of the road, where the game places it.</summary>
    public static void Register() => Resources.Register<Template>(XGameConsts.TransportPathModel, () => new(path =>
    {
        var motion = path.Add<PathMotion>();
        motion.Points = [.. VillagePlan.Road.Select(point => point - VillagePlan.RoadStart)];
        motion.IsClosed = true;
        motion.Loops = true;
        motion.FacesForward = true;
        motion.Seconds = SecondsPerLap;
    }));
}
