namespace Game.SeaEvents.Giant;

/// <summary>The panel of the giants: the radar, and those already landed.</summary>
public sealed class SuperBigUi : Component
{
    public Text StatusText = null!;

    /// <summary>Carries a <see cref="WinSuperBigUi"/>.</summary>
    public SceneObject RadarHost = null!;
    public SceneObject ListContent = null!;

    /// <summary>Copied for each giant; carries a <see cref="SuperBigItemUi"/>.</summary>
    public SceneObject ItemTemplate = null!;

    /// <summary>What is told of a giant that was landed.</summary>
    public SceneObject StoryGroup = null!;
    public Text StoryNameText = null!;
    public Image StoryImage = null!;
    public Text DescText = null!;
    public Text FarewellText = null!;
    public Button StoryCloseButton = null!;

    public Button StartButton = null!;
    public Button CloseButton = null!;
}
