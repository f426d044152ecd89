using Content.World.Kit;
using static Content.World.Kit.Palette;

namespace Content.World.Seas;

/// <summary>Two rows of clouds at the border of a locked sea, as seen from the one before it.</summary>
static class SeaCover
{
    const int Clouds = 16;

    /// <summary>The lower edge of the picture in the sea before.</summary>
    static readonly Vector3 border = new(0, .7f, SeaPlan.ViewMiddle.Z - SeaPlan.Spacing - 9);

    static readonly Clip drift = new("idle", 9, (parts, time) =>
    {
        for (var i = 0; i < Clouds; i++) parts[Name(i)].LocalPosition += new Vector3(.14f * MathF.Sin(time * MathF.Tau + i), .05f * MathF.Sin(time * MathF.Tau * 2 + i * 2), 0);
    }, Loops: true);

    /// <summary>Shrinks them while they drift apart.</summary>
    static readonly Clip vanish = new("xiaoshi", .8f, (parts, time) =>
    {
        for (var i = 0; i < Clouds; i++)
        {
            var cloud = parts[Name(i)];
            cloud.LocalPosition += new Vector3(MathF.Sign(cloud.LocalPosition.X + .01f) * 3.5f * time * time, .4f * time, 0);
            cloud.LocalScale *= 1 - Ease.InQuad(time);
        }
    });

    public static SceneObject Add(SceneObject view)
    {
        var cover = view.AddPart("cover", border);
        for (var i = 0; i < Clouds; i++)
        {
            var (row, column) = (i / (Clouds / 2), i % (Clouds / 2));
            var cloud = cover.AddPart(Name(i), new((column - 3.5f) * 1.2f + row * .5f, .1f * (i % 3), row * -1.2f), Models.Mesh(Cloud, i % 3));
            cloud.LocalScale = new(.5f + .4f * (i * .618f % 1));
        }
        cover.Add<Animator>().Clips = [drift, vanish];
        return cover;
    }

    static string Name(int cloud) => $"cloud {cloud}";

    public static void Cloud(MeshBuilder mesh, int kind)
    {
        var soft = mesh.Glow(40);
        soft.Ball(1, .72f, .8f, 12, 8, Foam, Foam.Mix(Cloth, .12f));
        soft.At(.75f, -.1f, .1f).Ball(.62f, .5f, .55f, 10, 7, Foam, Foam.Mix(Cloth, .12f));
        soft.At(-.78f, -.12f, -.05f).Ball(.6f + kind * .08f, .46f, .55f, 10, 7, Foam, Foam.Mix(Cloth, .12f));
        soft.At(.15f * kind, .35f, -.2f).Ball(.6f, .48f, .5f, 10, 7, Foam);
    }
}
