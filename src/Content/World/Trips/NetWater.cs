using Content.World.Effects;
using Content.World.Life;

namespace Content.World.Trips;

/// <summary>What the water does around a net. Each effect is hidden, and plays when it is shown.</summary>
static class NetWater
{
    const string Drop = "drop";

    static readonly string[] rings = ["ring 0", "ring 1"];

    /// <summary>Something moves below.</summary>
    public static SceneObject AddRipple(SceneObject parent)
    {
        var ripple = parent.AddPart("ripple");
        AddRings(ripple, 2, 0.75f);
        return Play(ripple, 3, (parts, time) => Spread(parts, 2, time));
    }

    /// <summary>A fish beats the water.</summary>
    public static SceneObject AddSplash(SceneObject parent)
    {
        const int drops = 9;
        var splash = parent.AddPart("splash");
        AddRings(splash, 1, 0.5f);
        Particles.Add(splash, Drop, drops, Models.Mesh(EffectMeshes.Drop));
        return Play(splash, 1.5f, (parts, time) =>
        {
            Spread(parts, 1, time);
            Throw(parts, drops, time * 1.6f, radius: 0.1f, speed: 2.4f, reach: 0.5f);
        });
    }

    /// <summary>The net hits the water all around.</summary>
    public static SceneObject AddCastSplash(SceneObject parent, Vector3 middle, float radius)
    {
        const int drops = 40;
        var splash = parent.AddPart("cast splash", middle);
        AddRings(splash, 2, radius * 1.5f);
        Particles.Add(splash, Drop, drops, Models.Mesh(EffectMeshes.Drop));
        return Play(splash, 1.4f, (parts, time) =>
        {
            Spread(parts, 2, time);
            Throw(parts, drops, time * 1.5f, radius, speed: 2.6f, reach: 0.35f);
        });
    }

    public static SceneObject AddFoam(SceneObject parent, Vector3 middle, float radius)
    {
        var foam = parent.AddPart("foam", middle);
        Ripples.Add(foam, new(radius * 1.35f), 0.75f, 1.8f, 2);
        return Hide(foam);
    }

    /// <summary>Water runs out of a net in the air.</summary>
    public static SceneObject AddPour(SceneObject parent, Vector3 middle)
    {
        const int drops = 34;
        var pour = parent.AddPart("pour", middle);
        Ripples.Add(pour, new(1.1f), 0.9f, 1.1f, 3);
        Particles.Add(pour, Drop, drops, Models.Mesh(EffectMeshes.Drop));
        pour.Add<Animator>().Clips = [new Clip("play", 0.7f, (parts, time) => Particles.Move(parts, Drop, drops, time, (i, random, time) =>
        {
            var age = (time + random) % 1;
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var distance = 0.75f * MathF.Sqrt((i + 0.5f) / drops);
            return (new(cosine * distance, 1.1f * (1 - age * age), sine * distance), default, 0.045f * (1 - 0.5f * age));
        }), Loops: true)];
        return Hide(pour);
    }

    static void AddRings(SceneObject effect, int count, float halfSize)
    {
        for (var i = 0; i < count; i++)
        {
            var ring = effect.AddPart(rings[i], new(0, 0.012f, 0)).Add<FlatMark>();
            (ring.Kind, ring.HalfSize, ring.Alpha) = (FlatMarkKind.Ring, new(halfSize), 0.95f);
        }
    }

    /// <summary>Each ring follows the one before.</summary>
    static void Spread(Parts parts, int count, float time)
    {
        for (var i = 0; i < count; i++) parts[rings[i]].Get<FlatMark>()!.Age = Math.Clamp(time * (1 + 0.3f * (count - 1)) - 0.3f * i, 0, 1);
    }

    /// <summary>Drops leave a circle outwards and fall back.</summary>
    static void Throw(Parts parts, int drops, float time, float radius, float speed, float reach) => Particles.Move(parts, Drop, drops, time, (i, random, time) =>
    {
        var (sine, cosine) = MathF.SinCos(i * 2.4f);
        var distance = radius + reach * time * (0.5f + random);
        var height = Particles.Fall(speed * (0.6f + 0.4f * random), time);
        return (new(cosine * distance, height, sine * distance), default, height > 0 ? 0.035f + 0.035f * random : 0);
    });

    static SceneObject Play(SceneObject effect, float seconds, Action<Parts, float> pose)
    {
        var animator = effect.Add<Animator>();
        (animator.Clips, animator.HidesAtEnd) = ([new Clip("play", seconds, pose)], true);
        return Hide(effect);
    }

    static SceneObject Hide(SceneObject effect)
    {
        effect.SetActive(false);
        return effect;
    }
}
