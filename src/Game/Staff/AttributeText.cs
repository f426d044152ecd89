using System.Globalization;

namespace Game.Staff;

/// <summary>Formats the attributes of employees, such as "12.50%" or "30斤".</summary>
static class AttributeText
{
    /// <summary>Returns an attribute's value as text.</summary>
    /// <param name="format">text with {0} in place of the value</param>
    public static string Format(string format, float value, uint decimals = 2)
    {
        var number = FormatNumber(value, isPercentage: format.Contains('%'), decimals);
        return GameUtils.Fill(format, number);
    }

    static string FormatNumber(float value, bool isPercentage, uint decimals)
    {
        var plain = value.ToString(CultureInfo.InvariantCulture);
        if (!(value > 0)) return plain; // zero, negative or NaN
        var showsFraction = isPercentage && value < 1000 && plain.Contains('.'); // from 1000 up, decimals do not matter
        if (showsFraction) return value.ToString("0.00", CultureInfo.InvariantCulture);
        return GameUtils.FormatBigNumber((long)value, decimals);
    }
}
