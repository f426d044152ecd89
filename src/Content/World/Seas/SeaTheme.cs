using static Content.World.Kit.Palette;

namespace Content.World.Seas;

/// <summary>What makes a sea different from the others.</summary>
sealed record SeaTheme(Action<MeshBuilder> Art, WaterColours Water)
{
    /// <summary>Only near the village somebody marks the way.</summary>
    public bool HasBuoys { get; init; }

    /// <summary>Colour of the sunlight.</summary>
    public Vector3 SunTone { get; init; } = Vector3.One;

    public static readonly SeaTheme HomeBay = new(SeaArt.HomeBay, new(Shallow, Turquoise, Sea, Deep, Foam)) { HasBuoys = true };

    /// <summary>In the order in which the seas are opened, again and again.</summary>
    public static readonly SeaTheme[] All =
    [
        HomeBay,
        new(SeaArt.CoralGarden, Colours(0x4FD8C4, 0x2B8FC4)),
        new(SeaArt.Mangroves, Colours(0x6CCB9A, 0x2F7F86)),
        new(SeaArt.OpenBlue, Colours(0x2FA6D8, 0x16489A)),
        new(SeaArt.EveningSea, Colours(0xF0A070, 0x6A5AA8)) { SunTone = new(1.12f, 0.96f, 0.82f) },
        new(SeaArt.EdgeOfTheChart, Colours(0x9ADCE0, 0x5E9DB8)),
    ];

    static WaterColours Colours(Colour bright, Colour dark) => new(bright.Mix(Foam, 0.35f), bright, bright.Mix(dark, 0.6f), dark, Foam);
}
