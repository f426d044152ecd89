using Content.World.Village;
using static Content.World.Kit.Palette;

namespace Content.World.Seas;

/// <summary>Clouds between the seas: some cover a locked sea, others hide where the water of two seas meets.</summary>
static class SeaCover
{
    const int Rows = 2, CloudsPerRow = 8, CloudKinds = 3;

    static readonly string[] clouds = [.. Enumerable.Range(0, Rows * CloudsPerRow).Select(i => $"cloud {i}")];

    /// <summary>The lower edge of the screen when the camera looks at the previous sea, relative to this sea's scenery.</summary>
    static readonly Vector3 border = new(0, 0.7f, SeaPlan.ViewMiddle.Z - SeaPlan.Spacing - 9); // 9 below the middle of that sea

    static readonly Clip drift = new("idle", Seconds: 9, Drift, Loops: true);

    /// <summary>The game plays this clip when the sea is unlocked.</summary>
    static readonly Clip disappear = new("xiaoshi", Seconds: 0.8f, MoveApart);

    /// <summary>Adds the clouds that hide a locked sea from the previous one.</summary>
    public static SceneObject Add(SceneObject view)
    {
        var cover = view.AddPart("cover", border);
        for (var i = 0; i < clouds.Length; i++)
        {
            var row = i / CloudsPerRow;
            var fromMiddle = i % CloudsPerRow - (CloudsPerRow - 1) / 2f;
            var x = fromMiddle * 1.2f + row * 0.5f; // the clouds of one row cover the gaps of the other
            var y = 0.15f * (i % 3); // a higher cloud covers the side of the next one
            var cloud = cover.AddPart(clouds[i], new(x, y, row * -1.2f), Models.Mesh(BuildCloud, i % CloudKinds));
            cloud.LocalScale = new(0.75f + 0.25f * Spread.Share(i) + 0.15f * row);
        }
        var animator = cover.Add<Animator>();
        animator.Clips = [drift, disappear];
        animator.CullingRadius = 9;
        return cover;
    }

    static void Drift(Parts parts, float progress)
    {
        var angle = progress * MathF.Tau;
        for (var i = 0; i < clouds.Length; i++)
            parts[clouds[i]].MoveFromRest(new Vector3(0.14f * MathF.Sin(angle + i), 0.05f * MathF.Sin(angle * 2 + i * 2), 0));
    }

    /// <summary>Moves the clouds apart to both sides, and shrinks them.</summary>
    static void MoveApart(Parts parts, float progress)
    {
        for (var i = 0; i < clouds.Length; i++)
        {
            var cloud = parts[clouds[i]];
            var side = MathF.Sign(cloud.LocalPosition.X + 0.01f); // -1 or 1, never 0
            cloud.MoveFromRest(new Vector3(side * 3.5f * progress * progress, 0.4f * progress, 0));
            cloud.ScaleFromRest(1 - Ease.InQuad(progress));
        }
    }

    /// <summary>Clouds that hide the line where the water of two seas meets.</summary>
    public static void BuildCloudBank(MeshBuilder mesh)
    {
        for (var i = 0; i < Rows * CloudsPerRow; i++)
        {
            var row = i / CloudsPerRow;
            var fromMiddle = i % CloudsPerRow - (CloudsPerRow - 1) / 2f;
            var place = mesh.At(fromMiddle * 1.7f + row * 0.8f, 1.2f + 0.15f * (i % 3), row * -1.5f);
            var size = 1.1f + 0.5f * Spread.Share(i);
            BuildCloud(place.Scale(size), i % CloudKinds);
        }
    }

    /// <summary>Builds a cloud from four puffs.</summary>
    /// <param name="kind">0 to 2; each is shaped a little differently</param>
    static void BuildCloud(MeshBuilder mesh, int kind)
    {
        BuildPuff(mesh, 1, 0.76f);
        BuildPuff(mesh.At(0.75f, -0.1f, 0.1f), 0.62f, 0.53f);
        BuildPuff(mesh.At(-0.78f, -0.12f, -0.05f), 0.6f + kind * 0.08f, 0.51f);
        BuildPuff(mesh.At(0.25f * kind - 0.3f, 0.15f, 0.35f), 0.6f, 0.49f);
    }

    /// <summary>
    /// Builds a nearly flat oval that faces the camera: white, with a soft lilac shade at the bottom. Sunlight would give a ball hard
    /// edges.
    /// </summary>
    static void BuildPuff(MeshBuilder mesh, float halfWidth, float halfHeight)
    {
        Colour shade = 0xA2AEE4;
        mesh.TurnX(-45).Glow(255).Surface(stepsU: 24, stepsV: 3, Shape, ColourAt, Vector3.UnitY);

        // around: one turn from 0 to 1; fromMiddle: 1 at the outline
        Vector3 Shape(float around, float fromMiddle)
        {
            var (sine, cosine) = MathF.SinCos(around * MathF.Tau);
            var bulge = 0.12f * (1 - fromMiddle * fromMiddle);
            return new(cosine * fromMiddle * halfWidth, bulge, sine * fromMiddle * halfHeight);
        }

        Colour ColourAt(float around, float fromMiddle)
        {
            const float darkest = -0.2f; // at the bottom, slightly to the right
            var towardsShade = fromMiddle * MathF.Cos((around - darkest) * MathF.Tau);
            return Foam.Mix(shade, Ground.Smooth(-0.7f, 0.9f, towardsShade));
        }
    }
}
