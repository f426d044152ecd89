namespace Content.World.Effects;

/// <summary>Many equal parts in an effect, each of which knows its own number.</summary>
static class Particles
{
    public static void Add(SceneObject effect, string name, int count, Mesh mesh) => Add(effect, name, count, _ => mesh);

    public static void Add(SceneObject effect, string name, int count, Func<int, Mesh> mesh)
    {
        for (var i = 0; i < count; i++) effect.AddPart($"{name} {i}", default, mesh(i)).LocalScale = Vector3.Zero;
    }

    /// <summary>Places every part anew: the pose gets its number and a steady random share.</summary>
    public static void Move(Parts parts, string name, int count, Func<int, float, (Vector3 Position, Vector3 Euler, float Scale)> pose)
    {
        for (var i = 0; i < count; i++)
        {
            var part = parts[$"{name} {i}"];
            (part.LocalPosition, part.LocalEuler, var scale) = pose(i, i * 0.618034f % 1);
            part.LocalScale = new(scale);
        }
    }

    /// <summary>A throw: up with a speed, and down again.</summary>
    public static float Fall(float speed, float time) => speed * time - 2 * time * time;
}
