namespace Content.Kit;

/// <summary>Numbers that are set from pictures of their characters.</summary>
public static class Numbers
{
    /// <summary>Large and red, for digits and the characters that are named besides.</summary>
    public static XBmpNum RedNumber(this Board board, string text, float x, float y, string otherCharacters = "")
    {
        var place = board.Group(x, y, 84, 84);
        var number = place.Object.Add<XBmpNum>();
        number.Text = text;
        foreach (var character in "0123456789" + otherCharacters)
        {
            var glyph = new Glyph(character);
            place.Image(glyph, x, y, glyph.Size.X, glyph.Size.Y).Object.Name = character.ToString();
        }
        return number;
    }
}
