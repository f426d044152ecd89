using System.Collections.Concurrent;

namespace Content.World.Effects;

/// <summary>Many equal parts in an effect, each of which knows its own number.</summary>
static class Particles
{
    /// <summary>Asked for in every frame, so they are not made anew each time.</summary>
    static readonly ConcurrentDictionary<(string Name, int Number), string> partNames = new();

    public static void Add(SceneObject effect, string name, int count, Mesh mesh) => Add(effect, name, count, _ => mesh);

    public static void Add(SceneObject effect, string name, int count, Func<int, Mesh> mesh)
    {
        for (var i = 0; i < count; i++) effect.AddPart(PartName(name, i), default, mesh(i)).LocalScale = Vector3.Zero;
    }

    /// <summary>
    /// Places every part anew: the pose gets its number, a steady random share and the time. Taken from there, not from around
    /// it, the time costs no memory.
    /// </summary>
    public static void Move(Parts parts, string name, int count, float time, Func<int, float, float, (Vector3 Position, Vector3 Euler, float Scale)> pose)
    {
        for (var i = 0; i < count; i++)
        {
            var part = parts[PartName(name, i)];
            (part.LocalPosition, part.LocalEuler, var scale) = pose(i, i * 0.618034f % 1, time);
            part.LocalScale = new(scale);
        }
    }

    static string PartName(string name, int number) => partNames.GetOrAdd((name, number), part => $"{part.Name} {part.Number}");

    /// <summary>Always the same number for the same seed, but without any order. Steady shares and angles together would make patterns.</summary>
    public static float Chance(float seed)
    {
        var wild = MathF.Sin(seed * 12.9898f) * 4375.85f;
        return wild - MathF.Floor(wild);
    }

    /// <summary>A throw: up with a speed, and down again.</summary>
    public static float Fall(float speed, float time) => speed * time - 2 * time * time;
}
