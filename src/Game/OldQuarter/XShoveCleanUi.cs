namespace Game.OldQuarter;

/// <summary>Nobody explains the older shovel, and no tutorial waits for it.</summary>
public sealed class XShoveCleanUi : XShoveDireNewUi
{
    protected override bool IsGuided => false;
}
