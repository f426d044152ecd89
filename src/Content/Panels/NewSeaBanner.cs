namespace Content.Panels;

/// <summary>A plank drops from above with the news that another sea is open, hangs there for a moment and is pulled up again.</summary>
static class NewSeaBanner
{
    const float Height = 330;

    static readonly Clip drop = new("drop", 2.2f, (parts, time) =>
    {
        var down = time < 0.8f ? Ease.OutBack(MathF.Min(1, time * 5)) : 1 - Ease.InBack((time - 0.8f) * 5);
        parts["plank"].LocalPosition += new Vector3(0, (1 - down) * (Screen.Height / 2 - Height + 300), 0);
        parts["plank"].LocalEuler = new Vector3(0, 0, 5 * MathF.Sin(time * 24) * MathF.Exp(-5 * time));
        parts["rays"].LocalScale = new Vector3(Math.Clamp(MathF.Min(time * 8 - 3.2f, 6.4f - time * 8), 0, 1)); // with the chord
    });

    public static void Build(SceneObject root)
    {
        var screen = root.Screen(Layers.Panels);
        var rays = screen.Group(0, Height, 1200, 1200);
        rays.Object.Name = "rays";
        rays.Rays(0, Height, 1200);

        var plank = screen.Group(0, Height, 760, 230);
        plank.Object.Name = "plank";
        plank.Image(Boxes.Title, 0, Height, 760, 230);
        plank.Icon("deco-rope-tie", -290, Height + 6, 260);
        plank.Icon("deco-rope-tie", 290, Height + 6, 260);
        plank.Text("新海域", 0, Height + 10, 460, 200, 108).OnWood();
        plank.Sticker("sea", -330, Height - 90, 170);
        plank.Seal("开启", 330, Height - 80, 130);
        screen.Playing(drop);
    }
}
