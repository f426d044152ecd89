namespace Game.SeaEvents.Finds;

/// <summary>Widgets of the panel that presents a find, an item that drifted by at sea.</summary>
public sealed class SeaLaJiUi : Component
{
    public Text NameText = null!;
    public Text DescText = null!;
    public Text MoneyText = null!;

    /// <summary>The area that shows the find on its display stand. The player drags here to rotate it.</summary>
    public XIPoint StandWindow = null!;

    public Button DonateButton = null!;
    public Button TripleButton = null!;

    // Sprites for QualityImageA and QualityImageB, indexed by quality, lowest first.
    public Sprite[] QualitySpritesA = [];
    public Sprite[] QualitySpritesB = [];
    public Image QualityImageA = null!;
    public Image QualityImageB = null!;
}
