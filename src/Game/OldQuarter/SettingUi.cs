namespace Game.OldQuarter;

/// <summary>Widgets of the old quarter's settings: the device id and the publisher's privacy settings.</summary>
public sealed class SettingUi : Component
{
    public Button CloseButton = null!;

    /// <summary>Opens the publisher's privacy settings. Without a publisher's platform <see cref="Emblem"/> takes its place.</summary>
    public Button PrivacyButton = null!;
    public Image Emblem = null!;

    public Button ShowIdButton = null!;
    public Button HideIdButton = null!;
    public Text DeviceIdText = null!;

    /// <summary>Contains the visible device id. A long press copies the id.</summary>
    public SceneObject DeviceIdBox = null!;

    /// <summary>Shown instead of <see cref="DeviceIdBox"/> while the id is hidden.</summary>
    public SceneObject IdHiddenMark = null!;

    /// <summary>Shown instead of <see cref="DeviceIdText"/> if the device has no id.</summary>
    public SceneObject NoIdMark = null!;
}
