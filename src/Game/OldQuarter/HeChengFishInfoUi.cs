namespace Game.OldQuarter;

/// <summary>A carp in its bowl.</summary>
public sealed class HeChengFishInfoUi : Component
{
    public Button Button = null!;

    /// <summary>Shown while it is chosen.</summary>
    public SceneObject[] SelectedMarks = [];

    /// <summary>Its children are the stars.</summary>
    public SceneObject StarRow = null!;
    public Image Icon = null!;
    [Unreached] public Text CountText = null!;
    public Text NameText = null!;
}
