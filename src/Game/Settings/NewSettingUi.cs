namespace Game.Settings;

/// <summary>Widgets of the settings panel.</summary>
public sealed class NewSettingUi : Component
{
    public Button CloseButton = null!;
    public SceneObject MainPage = null!;
    public Toggle MusicToggle = null!;
    public Toggle SoundToggle = null!;
    public SceneObject MusicOnMark = null!;
    public SceneObject MusicOffMark = null!;
    public SceneObject SoundOnMark = null!;
    public SceneObject SoundOffMark = null!;

    /// <summary>A picture shown in place of <see cref="PublisherPages"/> if the game has no publisher.</summary>
    public Image Emblem = null!;

    /// <summary>The buttons that open the publisher's pages: privacy, user agreement and feedback.</summary>
    public SceneObject PublisherPages = null!;
    public Button PrivacyButton = null!;
    public Button ProtocolButton = null!;
    public Button FeedbackButton = null!;
    public Button LotteryNoticeButton = null!;
    public Button RedeemEntryButton = null!;

    public SceneObject RedeemPage = null!;
    public TextInput CodeInput = null!;
    public Button RedeemConfirmButton = null!;
    public Button RedeemBackButton = null!;
}
