namespace Game.OldQuarter;

/// <summary>The settings of the old quarter: the number under which the publisher knows the device, and the privacy page.</summary>
public sealed class SettingUi : Component
{
    public Button CloseButton = null!;

    /// <summary>The publisher's page, and what fills its place where there is no publisher.</summary>
    public Button PrivacyButton = null!;
    public Image Emblem = null!;

    public Button ShowIdButton = null!;
    public Button HideIdButton = null!;
    public Text DeviceIdText = null!;

    /// <summary>Held for a while, it copies the number.</summary>
    public SceneObject DeviceIdBox = null!;

    /// <summary>Takes the place of the number until somebody asks for it.</summary>
    public SceneObject IdHiddenMark = null!;

    /// <summary>Takes its place where nobody knows the device.</summary>
    public SceneObject NoIdMark = null!;
}
