using Content.World.Effects;
using Content.World.Life;

namespace Content.World.Trips;

/// <summary>Water effects around a net. Each is hidden at first, and plays when it is shown.</summary>
static class NetWater
{
    const string Drop = "drop";

    static readonly string[] rings = ["ring 0", "ring 1"];

    /// <summary>Adds rings over a fish that moves below the surface.</summary>
    public static SceneObject AddRipple(SceneObject parent)
    {
        var ripple = parent.AddPart("ripple");
        AddRings(ripple, count: 2, halfSize: 0.75f);
        return PlayWhenShown(ripple, seconds: 3, (parts, progress) => SpreadRings(parts, count: 2, progress));
    }

    /// <summary>Adds the splash of a fish that thrashes in the water.</summary>
    public static SceneObject AddSplash(SceneObject parent)
    {
        const int drops = 7;
        var splash = parent.AddPart("splash");
        AddRings(splash, count: 1, halfSize: 0.5f);
        Particles.Add(splash, Drop, drops, Models.Mesh(EffectMeshes.BuildDrop));
        return PlayWhenShown(splash, seconds: 1.5f, (parts, progress) =>
        {
            SpreadRings(parts, count: 1, progress);
            ThrowDrops(parts, drops, time: progress * 1.6f, radius: 0.1f, speed: 2.4f, reach: 0.5f);
        });
    }

    /// <summary>Adds the splash that a net makes when its whole edge hits the water.</summary>
    public static SceneObject AddCastSplash(SceneObject parent, Vector3 middle, float radius)
    {
        const int drops = 40;
        var splash = parent.AddPart("cast splash", middle);
        AddRings(splash, count: 2, halfSize: radius * 1.5f);
        Particles.Add(splash, Drop, drops, Models.Mesh(EffectMeshes.BuildDrop));
        return PlayWhenShown(splash, seconds: 1.4f, (parts, progress) =>
        {
            SpreadRings(parts, count: 2, progress);
            ThrowDrops(parts, drops, time: progress * 1.5f, radius, speed: 2.6f, reach: 0.35f);
        });
    }

    /// <summary>Adds rings that spread around a net in the water for as long as they are shown.</summary>
    public static SceneObject AddFoam(SceneObject parent, Vector3 middle, float radius)
    {
        var foam = parent.AddPart("foam", middle);
        Ripples.Add(foam, new(radius * 1.35f), alpha: 0.75f, seconds: 2.6f, count: 2);
        return Hide(foam);
    }

    /// <summary>Adds the water that runs out of a lifted net for as long as it is shown.</summary>
    public static SceneObject AddPour(SceneObject parent, Vector3 middle)
    {
        const int drops = 34;
        var pour = parent.AddPart("pour", middle);
        Ripples.Add(pour, new(1.1f), alpha: 0.9f, seconds: 1.6f, count: 3);
        Particles.Add(pour, Drop, drops, Models.Mesh(EffectMeshes.BuildDrop));
        pour.Add<Animator>().Clips =
            [new Clip("play", Seconds: 0.7f, (parts, progress) => Particles.Move(parts, Drop, drops, progress, DropPose), Loops: true)];
        return Hide(pour);

        static (Vector3 Position, Vector3 Euler, float Scale) DropPose(int drop, float random, float progress)
        {
            var age = (progress + random) % 1;
            var distance = 0.4f + 0.7f * (drop + 0.5f) / drops;
            var netHeight = 1.4f * distance - 0.1f; // the net is a bag: its sides are higher than its bottom
            var height = netHeight * (1 - age * age);
            var scale = 0.045f * (1 - 0.5f * age);
            var (sine, cosine) = MathF.SinCos(Spread.Angle(drop));
            return (new(cosine * distance, height, sine * distance), default, scale);
        }
    }

    static void AddRings(SceneObject effect, int count, float halfSize)
    {
        for (var i = 0; i < count; i++)
        {
            var ring = effect.AddPart(rings[i], new(0, 0.012f, 0)).Add<FlatMark>();
            ring.Kind = FlatMarkKind.Ring;
            ring.HalfSize = new(halfSize);
            ring.Alpha = 0.95f;
        }
    }

    /// <summary>Spreads the rings one after the other, so that the last one ends with the clip.</summary>
    static void SpreadRings(Parts parts, int count, float progress)
    {
        const float delay = 0.3f; // between rings, as a share of the time that one ring takes to spread
        var time = progress * (1 + delay * (count - 1)); // 1 when the first ring has spread
        for (var i = 0; i < count; i++)
        {
            var age = time - delay * i;
            parts[rings[i]].Get<FlatMark>()!.Age = Math.Clamp(age, 0, 1);
        }
    }

    /// <summary>Throws drops up and outwards from a circle, and hides those that have fallen back into the water.</summary>
    /// <param name="time">roughly the seconds since the splash began</param>
    /// <param name="radius">of the circle</param>
    /// <param name="speed">upwards</param>
    /// <param name="reach">speed outwards</param>
    static void ThrowDrops(Parts parts, int drops, float time, float radius, float speed, float reach)
    {
        Particles.Move(parts, Drop, drops, time, DropPose);

        (Vector3 Position, Vector3 Euler, float Scale) DropPose(int drop, float random, float time)
        {
            var distance = radius + reach * time * (0.5f + random);
            var height = Particles.Fall(speed * (0.6f + 0.4f * random), time);
            var isInAir = height > 0;
            var scale = isInAir ? 0.025f + 0.03f * random : 0;
            var (sine, cosine) = MathF.SinCos(Spread.Angle(drop));
            return (new(cosine * distance, height, sine * distance), default, scale);
        }
    }

    /// <summary>Adds a clip that plays whenever the effect is shown, and hides the effect until then.</summary>
    static SceneObject PlayWhenShown(SceneObject effect, float seconds, Action<Parts, float> pose)
    {
        var animator = effect.Add<Animator>();
        animator.Clips = [new Clip("play", seconds, pose)];
        animator.HidesAtEnd = true;
        return Hide(effect);
    }

    static SceneObject Hide(SceneObject effect)
    {
        effect.SetActive(false);
        return effect;
    }
}
