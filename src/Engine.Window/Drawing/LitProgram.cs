using System.Numerics;

namespace Engine.Window.Drawing;

/// <summary>
/// A shader program for things lit by the sun, at the current hour, and by the lamps in the scene. It has two variants, because the light
/// of lamps is expensive and most scenes have no lamps.
/// </summary>
sealed class LitProgram(string vertexFile, string fragmentFile, params string[] options)
{
    /// <summary>Maximum number of lamps that can be lit.</summary>
    const int MaxLamps = 8;

    readonly ShaderProgram withoutLamps = new(vertexFile, fragmentFile, options);
    ShaderProgram? withLamps;

    /// <summary>Whether the scene has lamps, lit or not.</summary>
    public static bool HasLamps => Atmosphere.Current.Lamps.Count > 0;

    /// <summary>Selects the program for the next draw calls.</summary>
    /// <param name="sunTone">colour of the sunlight</param>
    public ShaderProgram Use(Vector3 sunTone)
    {
        if (!HasLamps) return withoutLamps.Use().Set("sunTone", sunTone);

        var lamps = Atmosphere.Current.Lamps;
        Span<Vector4> litLamps = stackalloc Vector4[MaxLamps];
        var litCount = 0;
        for (var i = 0; i < lamps.Count && litCount < MaxLamps; i++)
        {
            if (lamps[i].Reach <= 0) continue; // not lit yet
            litLamps[litCount] = new Vector4(lamps[i].Place, lamps[i].Reach);
            litCount++;
        }
        withLamps ??= new ShaderProgram(vertexFile, fragmentFile, [.. options, $"LAMPS {MaxLamps}"]);
        return withLamps.Use()
            .Set("sunTone", sunTone)
            .Set("lampCount", (float)litCount)
            .Set("lamps", litLamps[..litCount]);
    }
}
