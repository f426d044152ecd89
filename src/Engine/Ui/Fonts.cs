using SkiaSharp;

namespace Engine;

/// <summary>The system's Chinese font. None is shipped with the game.</summary>
public static class Fonts
{
    static readonly string[] families =
        ["Noto Sans CJK SC", "Source Han Sans SC", "Microsoft YaHei", "PingFang SC", "Noto Sans SC", "WenQuanYi Micro Hei", "SimHei"];

    /// <summary>Some systems answer only one of the tags with the simplified forms, and both together with other ones.</summary>
    static readonly string[] languages = ["zh-CN", "zh-Hans"];

    public static SKTypeface Regular { get; } = Find(SKFontStyle.Normal);
    public static SKTypeface Bold { get; } = Find(SKFontStyle.Bold);

    static SKTypeface Find(SKFontStyle style)
    {
        var manager = SKFontManager.Default;
        return families.Select(family => Exact(manager.MatchFamily(family, style), family))
            .Concat(languages.Select(language => manager.MatchCharacter(null, style, [language], '渔')))
            .FirstOrDefault(typeface => typeface != null) ?? SKTypeface.Default;
    }

    /// <summary>Some systems answer with any other font when they lack the family.</summary>
    static SKTypeface? Exact(SKTypeface? found, string family) => found?.FamilyName == family ? found : null;
}
