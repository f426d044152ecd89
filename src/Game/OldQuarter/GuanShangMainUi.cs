namespace Game.OldQuarter;

/// <summary>The HUD beside the tank.</summary>
public sealed class GuanShangMainUi : Component
{
    public Text NameText = null!;

    /// <summary>Its children are the stars.</summary>
    public SceneObject StarRow = null!;
    public Button BackButton = null!;

    /// <summary>Shown only beside the large fish, the other parts only without it.</summary>
    public Button CloseUpCloseButton = null!;
    public SceneObject[] TankParts = [];
    public Text Counter1Text = null!;
    public Text Counter2Text = null!;
}
