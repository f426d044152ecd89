using System.Globalization;

namespace Game.Staff;

/// <summary>How the attributes of employees read.</summary>
static class AttributeText
{
    /// <param name="format">has {0} in the value's place</param>
    public static string Write(string format, float value, uint decimals = 2)
    {
        var plain = value.ToString(CultureInfo.InvariantCulture);
        var isFraction = value < 1000 && format.Contains('%') && plain.Contains('.');
        return GameUtils.Fill(format,
            !(value > 0) ? plain
            : isFraction ? value.ToString("0.00", CultureInfo.InvariantCulture)
            : GameUtils.FormatBigNumber((long)value, decimals));
    }
}
