namespace Content.Kit.Pictures;

/// <summary>The pictures that tables and panels name by path.</summary>
public static class PicturePaths
{
    const string Icons = "Res/icons", Stickers = "Res/stickers";

    public static void Register()
    {
        Resources.RegisterFolder<Sprite>(Icons, name => new Icon(name));
        Resources.RegisterFolder<Sprite>("Res/card", _ => new Icon("employee"));
        Resources.RegisterFolder<Sprite>(Stickers, name => new Sticker(Icon(name)));
    }

    /// <summary>A drawing from content/art/icons.</summary>
    public static Sprite Icon(string name) => Load($"{Icons}/{name}");

    /// <summary>The same, cut out of paper, for use over the world.</summary>
    public static Sprite Sticker(string icon) => Load($"{Stickers}/{icon}");

    /// <summary>A person from the staff, with head and shoulders.</summary>
    public static Sprite Person(int card) => Load($"Res/card/{card}");

    static Sprite Load(string path) =>
        Resources.Load<Sprite>(path) ?? throw new ArgumentException($"There is no picture \"{path}\".");
}
