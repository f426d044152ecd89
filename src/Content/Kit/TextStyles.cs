namespace Content.Kit;

/// <summary>How texts look, to be written behind them: <c>board.Text("奖励", …).Left().Soft()</c>.</summary>
public static class TextStyles
{
    public static Text Left(this Text text) => text.Aligned(TextAlign.Left);
    public static Text Right(this Text text) => text.Aligned(TextAlign.Right);

    /// <summary>For descriptions and notes.</summary>
    public static Text Regular(this Text text)
    {
        text.IsBold = false;
        return text;
    }

    /// <summary>Begins a new line when its rectangle is full.</summary>
    public static Text Wrapped(this Text text)
    {
        text.Wraps = true;
        return text;
    }

    /// <summary>Labels, descriptions and counts.</summary>
    public static Text Soft(this Text text) => text.Coloured(Colours.SoftBrown);

    /// <summary>What something brings.</summary>
    public static Text Gain(this Text text) => text.Coloured(Colours.Gain);

    /// <summary>On dark chips.</summary>
    public static Text Cream(this Text text) => text.Coloured(Colours.Cream);

    /// <summary>On buttons and other coloured faces.</summary>
    public static Text OnColour(this Text text) => text.Coloured(Colours.White).Outlined(Colours.Smoke);

    /// <summary>On planks, bars and over the world.</summary>
    public static Text OnWood(this Text text) => text.Coloured(Colours.Cream).Outlined(Colours.Ink);

    /// <summary>On the tiles of the HUD, whose lower edge it covers.</summary>
    public static Text OnTile(this Text text) => text.Coloured(Colours.White).Outlined(Colours.Ink, 0.24f);

    public static Text Coloured(this Text text, Colour colour)
    {
        text.Colour = colour;
        return text;
    }

    public static Text Outlined(this Text text, Colour outline, float width = 0.2f)
    {
        (text.Outline, text.OutlineWidth) = (outline, width);
        return text;
    }

    static Text Aligned(this Text text, TextAlign align)
    {
        text.Align = align;
        return text;
    }
}
