using Content.World.Village;

namespace Content.World.Carts;

/// <summary>Registers the road on which the carriers go round.</summary>
static class CarrierPath
{
    const float SecondsPerLap = 10;

    /// <summary>The path stands at the road's start, so its points are counted from there.</summary>
    public static void Register() => Resources.Register<Template>(XGameConsts.TransportPathModel, () => new(path =>
    {
        var motion = path.Add<PathMotion>();
        motion.Points = [.. VillagePlan.Road.Select(point => point - VillagePlan.RoadStart)];
        (motion.IsClosed, motion.Loops, motion.FacesForward, motion.Seconds) = (true, true, true, SecondsPerLap);
    }));
}
