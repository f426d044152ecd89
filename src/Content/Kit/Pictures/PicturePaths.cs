namespace Content.Kit.Pictures;

/// <summary>The pictures that tables and panels name by path.</summary>
public static class PicturePaths
{
    public const string Icons = "Res/icons";

    public static void Register()
    {
        Resources.RegisterFolder<Sprite>(Icons, name => new Icon(name));
    }

    public static Sprite Icon(string name) => Resources.Load<Sprite>($"{Icons}/{name}") ?? throw new ArgumentException($"There is no icon \"{name}\".");
}
