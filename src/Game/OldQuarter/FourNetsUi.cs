namespace Game.OldQuarter;

/// <summary>The HUD where several nets are cast, one after the other.</summary>
public sealed class FourNetsUi : SaWangBuLaoUi
{
    /// <summary>The ways to the next place: up, down, left and right.</summary>
    public SceneObject DirectionGroup = null!;
    public Button[] DirectionButtons = [];
}
