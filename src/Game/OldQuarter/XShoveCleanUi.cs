namespace Game.OldQuarter;

/// <summary>The HUD of the older big-shovel game, which has no music, no explanation and no part in the tutorial.</summary>
public sealed class XShoveCleanUi : XShoveDireNewUi
{
    protected override bool IsGuided => false;
}
