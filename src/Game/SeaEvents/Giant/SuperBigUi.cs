namespace Game.SeaEvents.Giant;

/// <summary>Widgets of the panel about giants, huge sea creatures: the radar for the next giant, and the list of caught ones.</summary>
public sealed class SuperBigUi : Component
{
    public Text StatusText = null!;

    /// <summary>The object with the <see cref="WinSuperBigUi"/> component.</summary>
    public SceneObject RadarHost = null!;
    public SceneObject ListContent = null!;

    /// <summary>Template of a caught giant's card, with a <see cref="SuperBigItemUi"/>.</summary>
    public SceneObject ItemTemplate = null!;

    // The description of a caught giant, shown when its card is tapped.
    public SceneObject StoryGroup = null!;
    public Text StoryNameText = null!;
    public Image StoryImage = null!;
    public Text DescText = null!;
    public Text FarewellText = null!;
    public Button StoryCloseButton = null!;

    public Button StartButton = null!;
    public Button CloseButton = null!;
}
