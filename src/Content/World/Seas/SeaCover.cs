using static Content.World.Kit.Palette;

namespace Content.World.Seas;

/// <summary>Two rows of clouds at the border of a locked sea, as seen from the one before it.</summary>
static class SeaCover
{
    static readonly string[] clouds = [.. Enumerable.Range(0, 16).Select(i => $"cloud {i}")];

    /// <summary>The lower edge of the picture in the sea before.</summary>
    static readonly Vector3 border = new(0, 0.7f, SeaPlan.ViewMiddle.Z - SeaPlan.Spacing - 9);

    static readonly Clip drift = new("idle", 9, (parts, time) =>
    {
        for (var i = 0; i < clouds.Length; i++) parts[clouds[i]].LocalPosition += new Vector3(0.14f * MathF.Sin(time * MathF.Tau + i), 0.05f * MathF.Sin(time * MathF.Tau * 2 + i * 2), 0);
    }, Loops: true);

    /// <summary>Shrinks them while they drift apart.</summary>
    static readonly Clip vanish = new("xiaoshi", 0.8f, (parts, time) =>
    {
        for (var i = 0; i < clouds.Length; i++)
        {
            var cloud = parts[clouds[i]];
            cloud.LocalPosition += new Vector3(MathF.Sign(cloud.LocalPosition.X + 0.01f) * 3.5f * time * time, 0.4f * time, 0);
            cloud.LocalScale *= 1 - Ease.InQuad(time);
        }
    });

    public static SceneObject Add(SceneObject view)
    {
        var cover = view.AddPart("cover", border);
        for (var i = 0; i < clouds.Length; i++)
        {
            var (row, column) = (i / (clouds.Length / 2), i % (clouds.Length / 2));
            var cloud = cover.AddPart(clouds[i], new((column - 3.5f) * 1.2f + row * 0.5f, 0.1f * (i % 3), row * -1.2f), Models.Mesh(Cloud, i % 3));
            cloud.LocalScale = new(0.5f + 0.4f * (i * 0.618f % 1));
        }
        var animator = cover.Add<Animator>();
        (animator.Clips, animator.Reach) = ([drift, vanish], 9);
        return cover;
    }

    /// <summary>A bank over the border between two waters, through which one sails from sea to sea.</summary>
    public static void Bank(MeshBuilder mesh)
    {
        for (var i = 0; i < 16; i++)
        {
            var (row, column) = (i / 8, i % 8);
            Cloud(mesh.At((column - 3.5f) * 1.7f + row * 0.8f, 1.3f, row * -1.5f).Scale(1.1f + 0.5f * (i * 0.618f % 1)), i % 3);
        }
    }

    public static void Cloud(MeshBuilder mesh, int kind)
    {
        var soft = mesh.Glow(75);
        soft.Ball(1, 0.72f, 0.8f, 12, 8, Foam, Foam.Mix(Cloth, 0.12f));
        soft.At(0.75f, -0.1f, 0.1f).Ball(0.62f, 0.5f, 0.55f, 10, 7, Foam, Foam.Mix(Cloth, 0.12f));
        soft.At(-0.78f, -0.12f, -0.05f).Ball(0.6f + kind * 0.08f, 0.46f, 0.55f, 10, 7, Foam, Foam.Mix(Cloth, 0.12f));
        soft.At(0.15f * kind, 0.35f, -0.2f).Ball(0.6f, 0.48f, 0.5f, 10, 7, Foam);
    }
}
