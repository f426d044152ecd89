namespace Game.Trips.Questions;

/// <summary>Widgets of the panel that offers to enlarge the store for rare fish.</summary>
public sealed class RongLiangTipsUi : Component
{
    public Button CloseButton = null!;
    public Button CloseButton2 = null!;
    public Button VideoButton = null!;
    public Text MessageText = null!;
}
