namespace Content.Kit;

/// <summary>Methods that style a text, called right after adding it: <c>board.Text("奖励", …).Left().Soft()</c>.</summary>
public static class TextStyles
{
    public static Text Left(this Text text) => text.Aligned(TextAlign.Left);
    public static Text Right(this Text text) => text.Aligned(TextAlign.Right);

    /// <summary>Turns off bold, for descriptions and notes.</summary>
    public static Text Regular(this Text text)
    {
        text.IsBold = false;
        return text;
    }

    /// <summary>Wraps the text if it is too long for one line.</summary>
    public static Text Wrapped(this Text text)
    {
        text.Wraps = true;
        return text;
    }

    /// <summary>Light brown, for labels, descriptions and counts.</summary>
    public static Text Soft(this Text text) => text.Coloured(Colours.SoftBrown);

    /// <summary>Green, for gains.</summary>
    public static Text Gain(this Text text) => text.Coloured(Colours.Gain);

    /// <summary>For dark chips.</summary>
    public static Text Cream(this Text text) => text.Coloured(Colours.Cream);

    /// <summary>White with a dark outline, for coloured buttons.</summary>
    public static Text OnColour(this Text text) => text.Coloured(Colours.White).Outlined(Colours.Smoke);

    /// <summary>Cream with a brown outline, for planks, for bars and directly over the world.</summary>
    public static Text OnWood(this Text text) => text.Coloured(Colours.Cream).Outlined(Colours.Ink);

    public static Text Coloured(this Text text, Colour colour)
    {
        text.Colour = colour;
        return text;
    }

    /// <param name="width">as a fraction of the font size</param>
    public static Text Outlined(this Text text, Colour outline, float width = 0.2f)
    {
        text.Outline = outline;
        text.OutlineWidth = width;
        return text;
    }

    static Text Aligned(this Text text, TextAlign align)
    {
        text.Align = align;
        return text;
    }
}
