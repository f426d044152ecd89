using Content.World.Life;
using static Content.World.Kit.Palette;

namespace Content.World.Aquarium;

/// <summary>Air bubbles that rise one after another in a tank.</summary>
sealed class Bubbles : Ornament
{
    const int Count = 4;

    /// <summary>How long and how high a bubble rises.</summary>
    const float Seconds = 6, Height = 1.65f;

    protected override void Created()
    {
        for (var i = 0; i < Count; i++) Object.AddPart("bubble", default, Models.Mesh(BuildBubble));
        Move();
    }

    protected override void Move()
    {
        for (var i = 0; i < Count; i++)
        {
            var age = (float)((Time.Real / Seconds + i * 0.618) % 1); // the golden ratio makes the distances uneven
            var bubble = Object.Children[i];
            bubble.LocalScale = new(0.03f + 0.035f * age);
            bubble.LocalPosition = new(0.05f * MathF.Sin(age * 14 + i), age * Height, 0);
        }
    }

    static void BuildBubble(MeshBuilder mesh) => mesh.Glow(200).Ball(1, segments: 7, rows: 5, Shallow.Mix(Foam, 0.6f));
}
