using static Content.World.Kit.Palette;

namespace Content.World.People.CloseUps;

/// <summary>
/// Builds the phone that lies at the bottom of a pond and sends chat messages by itself. It has a face on its screen, and water weed and
/// air bubbles around it.
/// </summary>
static class PhoneMesh
{
    const float Width = 0.36f, Height = 0.5f, Depth = 0.045f;

    /// <summary>Builds the phone. The face on its screen has the features of its owner.</summary>
    public static void Build(MeshBuilder mesh, PersonLook owner)
    {
        // case and screen
        var phone = mesh.TurnZ(-7);
        var screen = Shallow.Mix(Foam, 0.35f);
        phone.At(0, -Height / 2, 0).Block(Width, Height, Depth, bevel: 0.022f, DarkTile.Mix(Ink, 0.5f));
        phone.At(0, 0.02f - Height / 2, Depth / 2 - 0.002f).Block(Width - 0.036f, height: Height - 0.044f, 0.006f, bevel: 0.002f, screen);

        var brush = new Brush(phone, OnScreen);
        FaceMeshes.DrawFeatures(brush, owner with { Colours = [Ink, Ink, screen, Ink, Ink] }); // the third colour is the skin
        AddBattery(phone.At(0.118f, 0.2f, Depth / 2 + 0.004f));
        AddWeed(phone);
        AddBubbles(mesh);

        // shrinks the face to the size of the screen
        static Vector3 OnScreen(float x, float y, float lift) => new(x * 0.84f, y * 0.92f - 0.01f, Depth / 2 + 0.005f + lift);
    }

    /// <summary>Adds a low-battery icon.</summary>
    static void AddBattery(MeshBuilder mesh)
    {
        // outline with terminal, white inside and remaining charge
        mesh.Block(0.056f, height: 0.027f, 0.003f, bevel: 0.001f, Ink);
        mesh.At(0.031f, 0.008f, 0).Block(0.007f, height: 0.012f, 0.003f, bevel: 0.001f, Ink);
        mesh.At(0, 0.004f, 0.002f).Block(0.048f, height: 0.019f, 0.003f, bevel: 0.001f, Foam);
        mesh.At(-0.019f, 0.006f, 0.004f).Block(0.007f, height: 0.015f, 0.002f, bevel: 0.0005f, Red);
    }

    /// <summary>Adds leaves of water weed that hang over one corner of the screen.</summary>
    static void AddWeed(MeshBuilder mesh)
    {
        for (var i = 0; i < 6; i++)
        {
            var x = i * 0.034f - 0.17f;
            var length = 0.1f + 0.045f * (i * 2 % 3); // short, long and medium in turn
            var root = new Vector3(x, Height / 2 + 0.004f, -0.01f);
            var bend = new Vector3(x + 0.012f, Height / 2 + 0.02f, 0.05f);
            var sway = 0.01f * MathF.Sin(i * 2); // to different sides
            var tip = new Vector3(x + sway, Height / 2 - length, 0.034f);
            mesh.Limb(root, bend, tip, radius: 0.014f, endRadius: 0.007f, i % 2 == 0 ? Leaf : Leaf.Mix(Pine, 0.5f), endColour: Lime);
        }
    }

    static void AddBubbles(MeshBuilder mesh)
    {
        (float X, float Y, float Radius)[] bubbles =
            [(-0.245f, 0.06f, 0.026f), (-0.255f, 0.14f, 0.016f), (0.245f, -0.04f, 0.02f), (0.25f, 0.11f, 0.03f), (0.26f, 0.2f, 0.013f)];
        foreach (var (x, y, radius) in bubbles)
        {
            mesh.At(x, y, 0).Ball(radius, segments: 20, rows: 12, Shallow.Mix(Foam, 0.5f));
            var highlight = mesh.At(x + radius * 0.35f, y + radius * 0.35f, radius * 0.85f);
            highlight.Ball(radius * 0.2f, segments: 8, rows: 6, Colour.White);
        }
    }
}
