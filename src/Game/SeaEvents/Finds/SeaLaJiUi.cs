namespace Game.SeaEvents.Finds;

/// <summary>The parts of the panel that presents a find, an item that drifted by at sea.</summary>
public sealed class SeaLaJiUi : Component
{
    public Text NameText = null!;
    public Text DescText = null!;
    public Text MoneyText = null!;

    /// <summary>The area that shows the find on its display stand. Dragging on it rotates the stand.</summary>
    public XIPoint StandWindow = null!;

    public Button DonateButton = null!;
    public Button TripleButton = null!;

    // The sprites of QualityImageA and QualityImageB for each quality, from the lowest.
    public Sprite[] QualitySpritesA = [];
    public Sprite[] QualitySpritesB = [];
    public Image QualityImageA = null!;
    public Image QualityImageB = null!;
}
