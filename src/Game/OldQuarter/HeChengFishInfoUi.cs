namespace Game.OldQuarter;

/// <summary>Widgets of an entry in the list of carp that the player can breed: a bowl with one carp.</summary>
public sealed class HeChengFishInfoUi : Component
{
    public Button Button = null!;

    /// <summary>Shown while the carp is selected.</summary>
    public SceneObject[] SelectedMarks = [];

    /// <summary>Parent of the stars that rate the fish.</summary>
    public SceneObject StarRow = null!;
    public Image Icon = null!;
    [Unreached] public Text CountText = null!;
    public Text NameText = null!;
}
