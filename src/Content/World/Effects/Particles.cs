using System.Collections.Concurrent;

namespace Content.World.Effects;

/// <summary>Many similar parts of an effect, such as drops or stars. The clip of the effect moves all of them in each frame.</summary>
static class Particles
{
    /// <summary>Caches the names of the parts, because they are needed in every frame.</summary>
    static readonly ConcurrentDictionary<(string Name, int Number), string> partNames = new();

    /// <summary>Adds particles, which are invisible until <see cref="Move"/> places them.</summary>
    public static void Add(SceneObject effect, string name, int count, Mesh mesh) => Add(effect, name, count, _ => mesh);

    /// <inheritdoc cref="Add(SceneObject, string, int, Mesh)"/>
    /// <param name="mesh">returns the mesh of a particle by its number, starting at 0</param>
    public static void Add(SceneObject effect, string name, int count, Func<int, Mesh> mesh)
    {
        for (var i = 0; i < count; i++) effect.AddPart(PartName(name, i), default, mesh(i)).LocalScale = Vector3.Zero;
    }

    /// <summary>Moves all particles with the given name.</summary>
    /// <param name="pose">
    /// returns the pose of a particle. Its arguments are the particle's number, a random number from 0 to 1 that never changes for this
    /// particle, and the time. Use this time instead of the clip's own variable, because capturing that would allocate in every frame
    /// </param>
    public static void Move(
        Parts parts, string name, int count, float time, Func<int, float, float, (Vector3 Position, Vector3 Euler, float Scale)> pose)
    {
        for (var i = 0; i < count; i++)
        {
            var part = parts[PartName(name, i)];
            var (position, euler, scale) = pose(i, Chance(i), time);
            part.LocalPosition = position;
            part.LocalEuler = euler;
            part.LocalScale = new(scale);
        }
    }

    static string PartName(string name, int number) => partNames.GetOrAdd((name, number), part => $"{part.Name} {part.Number}");

    /// <summary>Returns a pseudo-random number from 0 to 1, which depends only on the seed.</summary>
    public static float Chance(float seed)
    {
        var number = MathF.Sin(seed * 12.9898f) * 4375.85f;
        return number - MathF.Floor(number);
    }

    /// <summary>Returns the height of an object some time after it was thrown upwards. Negative: below its starting point.</summary>
    public static float Fall(float speed, float time) => speed * time - 2 * time * time;
}
