using static Content.World.Kit.Palette;

namespace Content.World.People.CloseUps;

/// <summary>A phone that has lain at the bottom of a pond long enough to think for itself, and to write.</summary>
static class PhoneMesh
{
    const float Width = 0.36f, Height = 0.5f, Depth = 0.045f;

    /// <param name="owner">It makes the same face.</param>
    public static void Build(MeshBuilder mesh, PersonLook owner)
    {
        var (phone, screen) = (mesh.TurnZ(-7), Shallow.Mix(Foam, 0.35f));
        phone.At(0, -Height / 2, 0).Block(Width, Height, Depth, 0.022f, DarkTile.Mix(Ink, 0.5f));
        phone.At(0, 0.02f - Height / 2, Depth / 2 - 0.002f).Block(Width - 0.036f, Height - 0.044f, 0.006f, 0.002f, screen);
        var brush = new Brush(phone, (x, y, lift) => new(x * 0.84f, y * 0.92f - 0.01f, Depth / 2 + 0.005f + lift));
        FaceMeshes.DrawFeatures(brush, owner with { Colours = [Ink, Ink, screen, Ink, Ink] });
        Battery(phone.At(0.118f, 0.2f, Depth / 2 + 0.004f));
        Weed(phone);
        (float, float, float)[] bubbles = [(-0.245f, 0.06f, 0.026f), (-0.255f, 0.14f, 0.016f), (0.245f, -0.04f, 0.02f), (0.25f, 0.11f, 0.03f), (0.26f, 0.2f, 0.013f)];
        foreach (var (x, y, radius) in bubbles)
        {
            mesh.At(x, y, 0).Ball(radius, 20, 12, Shallow.Mix(Foam, 0.5f));
            mesh.At(x + radius * 0.35f, y + radius * 0.35f, radius * 0.85f).Ball(radius * 0.2f, 8, 6, Colour.White);
        }
    }

    /// <summary>Almost empty.</summary>
    static void Battery(MeshBuilder mesh)
    {
        mesh.Block(0.056f, 0.027f, 0.003f, 0.001f, Ink);
        mesh.At(0.031f, 0.008f, 0).Block(0.007f, 0.012f, 0.003f, 0.001f, Ink);
        mesh.At(0, 0.004f, 0.002f).Block(0.048f, 0.019f, 0.003f, 0.001f, Foam);
        mesh.At(-0.019f, 0.006f, 0.004f).Block(0.007f, 0.015f, 0.002f, 0.0005f, Red);
    }

    /// <summary>Hangs over one corner like a fringe.</summary>
    static void Weed(MeshBuilder mesh)
    {
        for (var i = 0; i < 6; i++)
        {
            var x = i * 0.034f - 0.17f;
            var length = 0.1f + 0.045f * (i * 2 % 3);
            mesh.Limb(
                new(x, Height / 2 + 0.004f, -0.01f), new(x + 0.012f, Height / 2 + 0.02f, 0.05f), new(x + 0.01f * MathF.Sin(i * 2), Height / 2 - length, 0.034f),
                0.014f, 0.007f, i % 2 == 0 ? Leaf : Leaf.Mix(Pine, 0.5f), Lime);
        }
    }
}
