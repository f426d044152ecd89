namespace Game.SeaEvents.Finds;

/// <summary>Something that the sea gives back.</summary>
public sealed class SeaLaJiUi : Component
{
    public Text NameText = null!;
    public Text DescText = null!;
    public Text MoneyText = null!;

    /// <summary>Sees the stand that is put below it.</summary>
    public XIPoint StandWindow = null!;

    public Button DonateButton = null!;
    public Button TripleButton = null!;

    /// <summary>By quality.</summary>
    public Sprite[] QualitySpritesA = [];
    public Sprite[] QualitySpritesB = [];
    public Image QualityImageA = null!;
    public Image QualityImageB = null!;
}
